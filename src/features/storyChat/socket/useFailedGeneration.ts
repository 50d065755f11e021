import { useQueryClient } from "@tanstack/react-query";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useExplainRefusal } from "@/features/chatEngine/answers/useExplainRefusal";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { usePatchChatReplacementModel } from "@/features/storyChat/room/usePatchChatReplacementModel";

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

  /** What is written meanwhile stays: the list's own fetch takes care of it. */
  async function reloadNewestPage() {
    await queryClient.cancelQueries({ queryKey: messages.queryKey });
    await queryClient.fetchInfiniteQuery({ ...messages, pages: 1 }).catch(() => {});
  }

  const explainFailure = useExplainRefusal({
    announcementId: deprecateAnnouncementId,
    logPressModelDialog: logClickModelUnavailableModalBtn,
    replaceModel,
    reloadNewestPage,
  });
  return { explainFailure, reloadNewestPage };
}
