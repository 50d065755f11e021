/*
 * Describes the comment thread of a feed post, with the post's writer as its maker. Besides the
 * post itself, it names the cached feed lists, as they show the number of comments, too.
 */
import { getFeed } from "@/features/feeds/api/getFeed";
import { getFeedComment } from "@/features/feeds/api/getFeedComment";
import { getFeedCommentPinned } from "@/features/feeds/api/getFeedCommentPinned";
import { feedInfiniteQueries } from "@/features/feeds/feedInfiniteQueries";
import { feedQueries } from "@/features/feeds/feedQueries";
import type { CommentThread } from "./records";

export function getFeedThread(feedId: string): CommentThread {
  const { queryKey: recordKey } = feedQueries.getFeed(feedId);
  return {
    type: "feeds",
    id: feedId,
    recordKey,
    copies: [feedInfiniteQueries.getFeeds._def],
    // Needs `writer` in the answer, as it is read without a fallback.
    async getSubject(fetch) {
      const { writer } = await fetch({ queryKey: recordKey, queryFn: () => getFeed(feedId) });
      return {
        makerUid: writer.zorliUid,
        analytics: {
          creator_name: writer.nickname,
          donation_type: "user",
          donation_user_id: writer.zorliUid,
          feature_name: "",
          service_detail: "feed",
          type: "feed",
        },
      };
    },
    getComment: (commentId) => ({
      queryKey: feedQueries.getFeedComment(feedId, commentId).queryKey,
      queryFn: () => getFeedComment(feedId, commentId),
    }),
    getPinned: () => ({
      queryKey: feedQueries.getFeedCommentPinned(feedId).queryKey,
      queryFn: () => getFeedCommentPinned(feedId),
    }),
    // The two prefixes below differ in shape: single comments are keyed by the bare id, lists by
    // an object. Each has to follow its factory, or invalidation would silently miss.
    getList: (params) => feedInfiniteQueries.getFeedComments({ feedId, ...params }),
    keys: {
      comments: [...feedQueries.getFeedComment._def, feedId],
      lists: [...feedInfiniteQueries.getFeedComments._def, { feedId }],
    },
  };
}
