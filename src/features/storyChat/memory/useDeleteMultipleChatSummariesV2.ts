/*
 * Deletes several memories with one request and takes them out of the shown list's pages in one
 * edit.
 */
import { deleteMultipleChatSummariesV2 } from "./api/deleteMultipleChatSummariesV2";
import { removeFromPage } from "./removeFromPage";
import { type ShownList, useChatSummaryMutation } from "./useChatSummaryMutation";

type Variables = { summaryIds: string[]; userCreatedDeleteCount: number };

export const useDeleteMultipleChatSummariesV2 = (list: ShownList) =>
  useChatSummaryMutation(list, {
    mutationFn: ({ summaryIds }: Variables) =>
      deleteMultipleChatSummariesV2({ chatId: list.chatId, summaryIds }),
    doneText: "메모리를 삭제했어요",
    // The caller counts the user-created ones. Three ids with a count of 2 lower the first page's
    // totalCount by 3 and its userCreatedCount by 2.
    edit: ({ summaryIds, userCreatedDeleteCount }) => removeFromPage(summaryIds, userCreatedDeleteCount),
    event: ({ summaryIds }) => [
      "process_chat_history_summary_delete_done",
      { memory_count: summaryIds.length },
    ],
  });
