/*
 * Saves a new title and text for one memory, then puts the same words into the cached pages.
 */
import { patchChatSummariesV2 } from "./api/patchChatSummariesV2";
import { type ShownList, useChatSummaryMutation } from "./useChatSummaryMutation";

type Variables = { summaryId: string; title: string; summary: string };

export const usePatchChatSummariesV2 = (list: ShownList) =>
  useChatSummaryMutation(list, {
    mutationFn: (variables: Variables) => patchChatSummariesV2({ chatId: list.chatId, ...variables }),
    doneText: "메모리를 수정했어요",
    // The server's answer isn't used: the words are those that were sent, and updatedAt is the
    // device's time. Other memories keep their objects.
    edit:
      ({ summaryId, ...words }) =>
      (page) => ({
        ...page,
        summaries: page.summaries.map((each) =>
          each._id === summaryId ? { ...each, ...words, updatedAt: new Date().toISOString() } : each,
        ),
      }),
    event: () => ["process_chat_history_summary_edit_done"],
  });
