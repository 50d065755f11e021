import type { InfiniteData, QueryClient } from "@tanstack/react-query";
import { feedInfiniteQueries } from "./feedInfiniteQueries";
import { feedQueries } from "./feedQueries";
import type { FeedPage, FeedPost } from "./records";

/** Changes one post wherever it is shown: on its page and in the lists of all orders. */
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
