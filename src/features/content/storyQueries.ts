/*
 * Provides the cache keys, comment list and hooks for a single story. Details and share link use
 * entries of homeQueryKeys, so they share their cache with the home; the other requests have their
 * own keys here.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { throwWithoutData } from "@/services/query/errorOptions";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import {
  getAssociatedCharacters,
  getCommentBlock,
  getPinnedStoryComments,
  getSimilarStoryRecommendations,
  getStoryComment,
  getStoryComments,
} from "./api";
import { homeQueryKeys } from "./homeQueries";

/** Shares the "@character" scope with `characterQueryKeys`. */
export const storyQueryKeys = createQueryKeys("@character", {
  // Entry names must differ from those in characterQueryKeys: with the same scope, name and id,
  // two requests would share one cache entry.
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
  // The whole params object is the key, so limit and target separate entries as well as the story
  // does.
  getSimilarStoryRecommendations: (params: { limit: number; storyId: string; target?: string }) => ({
    queryKey: [params],
    queryFn: () => getSimilarStoryRecommendations(params),
  }),
  getStoryComment: (params: { storyId: string; commentId: string }) => ({
    queryKey: [params],
    queryFn: () => getStoryComment(params),
  }),
});

export const storyInfiniteQueries = {
  getStoryComments: createCursorPaginationQuery(getStoryComments, 20, "getStoryComments"),
};

// Lets refreshAfterBlock find comment lists through query.meta, since their key isn't built with
// the block tag.
addQueryMeta({ isBlockDependent: true }, storyInfiniteQueries.getStoryComments);

/** Returns a function that loads the share URL on demand. */
export function useGetStoryShareLink(storyId: string) {
  // Nothing loads on mount; each call of the returned function fetches anew and gives undefined if
  // there is no data.
  const { refetch } = useQuery({ ...homeQueryKeys.getStoryShareLink(storyId), enabled: false });
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}

/** Returns the story as `character`, its name in APIs and events. */
export function useGetStory({ storyId, throwOnError = false }: { storyId?: string; throwOnError?: boolean }) {
  // Without a storyId the key falls back to an empty string and the query stays disabled, so no
  // request is sent and isLoadingCharacter is false. Errors reach the boundary only if
  // throwOnError is set and throwWithoutData agrees.
  const { data, isLoading, refetch } = useQuery({
    ...homeQueryKeys.getStory(storyId ?? ""),
    enabled: Boolean(storyId),
    throwOnError: throwOnError && throwWithoutData,
  });
  return { character: data, isLoadingCharacter: isLoading, refetch };
}
