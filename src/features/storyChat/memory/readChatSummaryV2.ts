import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import type { ChatSummaryV2 } from "@/features/storyRooms/records";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import type { ShownList } from "./useChatSummaryMutation";

/** One memory as it is saved by now. Only lists are served: the shown one is loaded anew. */
export async function readChatSummaryV2({ chatId, filter, orderBy }: ShownList, known: ChatSummaryV2) {
  const { queryKey } = chatInfiniteQuery.getChatSummariesV2({ chatId, filter, orderBy, type: "longTerm" });
  await rootQueryClient.refetchQueries({ queryKey, exact: true }, { throwOnError: true });
  const pages = rootQueryClient.getQueryData(queryKey)?.pages ?? [];
  return pages.flatMap(({ summaries }) => summaries).find(({ _id }) => _id === known._id) ?? known;
}
