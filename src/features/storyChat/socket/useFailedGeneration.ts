import { useQueryClient } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { reloadPrices } from "@/features/chat/models/reloadPrices";
import { useExplainRefusal } from "@/features/chatEngine/answers/useExplainRefusal";
import { reloadNewestPage } from "@/features/chatEngine/messages/reloadNewestPage";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { usePatchChatReplacementModel } from "@/features/storyChat/room/usePatchChatReplacementModel";
import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";

/** What follows from an answer that there won't be. */
export function useFailedGeneration() {
  const queryClient = useQueryClient();
  const { chatId, deprecateAnnouncementId } = useEpisodeChatDataState();
  const { mutateAsync: replaceModel } = usePatchChatReplacementModel(chatId);
  const { logClickModelUnavailableModalBtn } = useLogEpisodeChatEvent();
  const messages = chatInfiniteQuery.getChatMessageListV2({
    chatId,
    sortOrder: ChatMessageListSortOrder.DESC,
  });

  const reload = () => reloadNewestPage(queryClient, messages);
  const explain = useExplainRefusal({
    announcementId: deprecateAnnouncementId,
    logPressModelDialog: logClickModelUnavailableModalBtn,
    replaceModel,
    reloadNewestPage: reload,
  });
  return {
    explainFailure(error: Parameters<typeof explain>[0]) {
      explain(error);
      if (error.errorDetail !== PRICE_HAS_CHANGED) return;
      reloadPrices(queryClient);
      void queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey });
    },
    reloadNewestPage: reload,
  };
}
