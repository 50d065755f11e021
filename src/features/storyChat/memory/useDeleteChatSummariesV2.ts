/*
 * Deletes one memory through the shared mutation, which then applies the edit to the cached pages.
 */
import { deleteChatSummariesV2 } from "./api/deleteChatSummariesV2";
import { removeFromPage } from "./removeFromPage";
import { type ShownList, useChatSummaryMutation } from "./useChatSummaryMutation";

type Variables = { summaryId: string; isUserCreated: boolean };

export const useDeleteChatSummariesV2 = (list: ShownList) =>
  useChatSummaryMutation(list, {
    mutationFn: ({ summaryId }: Variables) => deleteChatSummariesV2({ chatId: list.chatId, summaryId }),
    doneText: "메모리를 삭제했어요",
    // A user-created memory lowers userCreatedCount by 1, another by 0; totalCount falls by 1
    // either way.
    edit: ({ summaryId, isUserCreated }) => removeFromPage([summaryId], isUserCreated ? 1 : 0),
    event: () => ["process_chat_history_summary_delete_done", { memory_count: 1 }],
  });
