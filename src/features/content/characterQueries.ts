/*
 * Gives components cached access to one character: its details, comments, share URL, associated
 * stories and similar characters. A key factory pairs each cache key with its loader, and the
 * hooks spread such an entry into useQuery, so key and request stay together. The metadata calls
 * run when the module loads and address whole groups of keys, not single characters.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { throwWithoutData } from "@/services/query/errorOptions";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import {
  getAssociatedStories,
  getCharacter,
  getCharacterComment,
  getCharacterComments,
  getCharacterShareUrl,
  getPinnedCharacterComment,
  getSimilarCharacterRecommendations,
} from "./api";

export const characterQueryKeys = createQueryKeys("@character", {
  getAssociatedStories: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getAssociatedStories(characterId),
  }),
  getCharacter: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getCharacter(characterId),
  }),
  // Object parts of a key are hashed with sorted properties, so { characterId: "a", commentId: "b"
  // } and the same pair in reverse order share one cache entry.
  getCharacterComment: (params: { characterId: string; commentId: string }) => ({
    queryKey: [params],
    queryFn: () => getCharacterComment(params),
  }),
  getCharacterShareUrl: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getCharacterShareUrl(characterId),
  }),
  getPinnedComment: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getPinnedCharacterComment(characterId),
  }),
  getSimilarCharacterRecommendations: (params: { characterId: string; limit: number }) => ({
    queryKey: [params],
    queryFn: () => getSimilarCharacterRecommendations(params),
  }),
});

addQueryMeta({ isSaved: true }, characterQueryKeys.getCharacter);

export const characterInfiniteQueries = {
  getCharacterComments: createCursorPaginationQuery(getCharacterComments, 20, "getCharacterComments"),
};

addQueryMeta({ isBlockDependent: true }, characterInfiniteQueries.getCharacterComments);

type Options = {
  characterId: string;
  /** Throws to the error boundary if the first load fails. */
  throwOnError?: boolean;
  retry?: number;
};

/**
 * An empty id disables the query; isLoadingCharacter is then false although character is
 * undefined. A given retry, 0 included, is passed on. Otherwise the property is left out, because
 * an explicit undefined would override the client's default.
 */
export function useGetCharacter({ characterId, throwOnError = false, retry }: Options) {
  const {
    data: character,
    isLoading: isLoadingCharacter,
    refetch,
  } = useQuery({
    ...characterQueryKeys.getCharacter(characterId),
    enabled: characterId !== "",
    throwOnError: throwOnError && throwWithoutData,
    ...(retry !== undefined && { retry }),
  });
  return { character, isLoadingCharacter, refetch };
}

/** Returns a function that loads the share URL on demand. */
export function useGetCharacterShareUrl(characterId: string) {
  // Disabled, so mounting sends nothing. The returned function calls refetch, which resolves even
  // when the request fails; without earlier data the result is then undefined.
  const { refetch } = useQuery({ ...characterQueryKeys.getCharacterShareUrl(characterId), enabled: false });
  return async (): Promise<string | undefined> => (await refetch()).data?.shareUrl;
}

export function useGetAssociatedStories(characterId: string) {
  // Loading, failure and a character without stories all come out as an empty array. The fallback
  // is a new array on each render, so don't use it as an effect dependency.
  const { data } = useQuery(characterQueryKeys.getAssociatedStories(characterId));
  return data?.stories ?? [];
}

export function useGetSimilarCharacterRecommendations(characterId: string) {
  const { data } = useQuery(
    characterQueryKeys.getSimilarCharacterRecommendations({ characterId, limit: 10 }),
  );
  return data?.characters ?? [];
}
