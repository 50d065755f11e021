/*
 * Reads one character through the query cache. An empty `characterId` disables the query, so
 * nothing is fetched on mount and `isLoadingCharacter` stays false.
 */
import { useQuery } from "@tanstack/react-query";
import { throwWithoutData } from "@/services/query/throwWithoutData";
import { characterQueryKeys } from "./characterQueryKeys";

type Options = {
  characterId: string;
  /** Hands a failed first load to the screen's error view. */
  throwOnError?: boolean;
  /**
   * Left out of the query options when undefined, so that it doesn't overwrite a default.
   */
  retry?: number;
};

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
