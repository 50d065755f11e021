import type { QueryClient } from "@tanstack/react-query";
import type { CursorPage, CursorPaginatedList } from "@/services/query/createCursorPaginationQuery";

/** Reads a room's newest messages anew. What is written meanwhile stays: the list's own fetch takes care of it. */
export async function reloadNewestPage<Params extends object, Page extends CursorPage>(
  queryClient: QueryClient,
  messages: CursorPaginatedList<Params, Page>,
) {
  await queryClient.cancelQueries({ queryKey: messages.queryKey });
  await queryClient.fetchInfiniteQuery({ ...messages, pages: 1 }).catch(() => {});
}
