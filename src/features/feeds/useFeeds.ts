import { usePagedList } from "@/services/query/usePagedList";
import type { FeedsParams } from "./api/getFeeds";
import { feedInfiniteQueries } from "./feedInfiniteQueries";

export function useFeeds({ userId, sort }: FeedsParams) {
  const { items, firstPage, isLoading, ...list } = usePagedList(
    feedInfiniteQueries.getFeeds({ sort, userId }),
    ({ feeds }) => feeds,
  );
  return { ...list, feeds: items, totalCount: firstPage?.totalCount, isPending: isLoading };
}
