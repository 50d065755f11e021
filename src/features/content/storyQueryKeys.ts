/*
 * Pairs story requests with the key parts that identify them. What a request takes as its argument
 * also stands in its key, so another story, profile, comment, limit or target gets a separate
 * cache entry.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getAssociatedCharacters } from "./api/getAssociatedCharacters";
import { getCommentBlock } from "./api/getCommentBlock";
import { getPinnedStoryComments } from "./api/getPinnedStoryComments";
import { getSimilarStoryRecommendations } from "./api/getSimilarStoryRecommendations";
import { getStoryComment } from "./api/getStoryComment";

/** Under the scope of `characterQueryKeys`, whose names differ. */
export const storyQueryKeys = createQueryKeys("@character", {
  getAssociatedCharacters: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getAssociatedCharacters({ storyId }),
  }),
  getCommentBlock: (profileId: string) => ({
    queryKey: [profileId],
    queryFn: () => getCommentBlock(profileId),
  }),
  getPinnedStoryComments: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getPinnedStoryComments(storyId),
  }),
  // The whole object is the key part. TanStack Query hashes it without regard to property order
  // and drops undefined values, so leaving out `target` and passing it as undefined share one
  // entry.
  getSimilarStoryRecommendations: (params: { limit: number; storyId: string; target?: string }) => ({
    queryKey: [params],
    queryFn: () => getSimilarStoryRecommendations(params),
  }),
  getStoryComment: (params: { storyId: string; commentId: string }) => ({
    queryKey: [params],
    queryFn: () => getStoryComment(params),
  }),
});
