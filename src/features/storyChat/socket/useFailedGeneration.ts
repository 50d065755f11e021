/*
 * Builds the function that explains a failed generation to the reader. The explaining itself is
 * left to useExplainRefusal, which gets what it needs to replace the model and to look at the
 * newest messages. After that, two kinds of failure also refresh cached data that has proved to be
 * out of date.
 */
import { useQueryClient } from "@tanstack/react-query";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { reloadPrices } from "@/features/chat/models/reloadPrices";
import { useExplainRefusal } from "@/features/chatEngine/answers/useExplainRefusal";
import { readNewestMessages } from "@/features/chatEngine/messages/readNewestMessages";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { usePatchChatReplacementModel } from "@/features/storyChat/room/usePatchChatReplacementModel";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { userQueryKeys } from "@/features/verification/userQueryKeys";
import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";

const FORBIDDEN = 403;

/** Tells why there won't be an answer. */
export function useFailedGeneration() {
  const queryClient = useQueryClient();
  const { chatId, characterInfo, deprecateAnnouncementId } = useEpisodeChatDataState();
  const { mutateAsync: replaceModel } = usePatchChatReplacementModel(chatId);
  const { logClickModelUnavailableModalBtn } = useLogEpisodeChatEvent();
  // The newest-first list is named on purpose, whatever order the reader has chosen, as the newest
  // messages are read from it.
  const messages = chatInfiniteQuery.getChatMessageListV2({
    chatId,
    sortOrder: ChatMessageListSortOrder.DESC,
  });

  const explain = useExplainRefusal({
    announcementId: deprecateAnnouncementId,
    logPressModelDialog: logClickModelUnavailableModalBtn,
    replaceModel,
    // Wrapped in a function so that the messages are read when a refusal is explained, not when
    // the hook renders.
    readNewestMessages: () => readNewestMessages(queryClient, messages),
  });
  // The checks for access and price are independent, so an error that meets both refreshes both
  // sets of data.
  return function explainFailure(error: Parameters<typeof explain>[0]) {
    explain(error);
    // The story may be closed, or its reader's proof of age have run out: the room asks anew, and shows why.
    if (error.statusCode === FORBIDDEN)
      for (const { queryKey } of [
        homeQueryKeys.getStory(characterInfo.characterId),
        userQueryKeys.getUserVerification,
      ])
        void queryClient.invalidateQueries({ queryKey });
    // Other failures say nothing about prices, so what is cached can stay.
    if (error.errorDetail !== PRICE_HAS_CHANGED) return;
    reloadPrices(queryClient);
    // The room's info is reloaded along with the price list, so that both are fetched again after
    // a change.
    void queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey });
  };
}
