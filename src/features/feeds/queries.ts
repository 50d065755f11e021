import { createQueryKeys } from "@lukemorales/query-key-factory";
import type { InfiniteData, QueryClient } from "@tanstack/react-query";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { usePagedList } from "@/services/query/usePagedList";
import {
  type FeedsParams,
  getFeed,
  getFeedComment,
  getFeedCommentPinned,
  getFeedComments,
  getFeeds,
} from "./api";
import type { FeedPage, FeedPost } from "./records";

export const feedInfiniteQueries = {
  getFeedComments: createCursorPaginationQuery(getFeedComments, 20, "getFeedComments"),
  getFeeds: createCursorPaginationQuery(getFeeds, 20, "getFeeds"),
};
addQueryMeta({ isBlockDependent: true }, ...Object.values(feedInfiniteQueries));

export const feedQueries = createQueryKeys("@feed", {
  getFeed: (feedId: string) => ({ queryKey: [feedId], queryFn: () => getFeed(feedId) }),
  getFeedComment: (feedId: string, commentId: string) => ({
    queryKey: [feedId, commentId],
    queryFn: () => getFeedComment(feedId, commentId),
  }),
  getFeedCommentPinned: (feedId: string) => ({
    queryKey: [feedId],
    queryFn: () => getFeedCommentPinned(feedId),
  }),
});

/** Updates a post in its own query and in all lists. */
export function patchFeedInCache(
  queryClient: QueryClient,
  feedId: string,
  patch: (post: FeedPost) => FeedPost,
) {
  const change = (post: FeedPost) => (post._id === feedId ? patch(post) : post);
  queryClient.setQueryData<FeedPost>(feedQueries.getFeed(feedId).queryKey, (post) => post && change(post));
  queryClient.setQueriesData<InfiniteData<FeedPage>>(
    { queryKey: feedInfiniteQueries.getFeeds._def },
    (list) =>
      list && {
        ...list,
        pages: list.pages.map((page) => ({ ...page, feeds: page.feeds?.map(change) })),
      },
  );
}

export function useFeeds({ userId, sort }: FeedsParams) {
  const { items, firstPage, isLoading, ...list } = usePagedList(
    feedInfiniteQueries.getFeeds({ sort, userId }),
    ({ feeds }) => feeds,
  );
  return { ...list, feeds: items, totalCount: firstPage?.totalCount, isPending: isLoading };
}
