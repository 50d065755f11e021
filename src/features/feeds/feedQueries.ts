import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getFeed } from "./api/getFeed";
import { getFeedComment } from "./api/getFeedComment";
import { getFeedCommentPinned } from "./api/getFeedCommentPinned";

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
