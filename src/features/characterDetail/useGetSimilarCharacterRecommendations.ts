/*
 * Requests at most 10 characters similar to the given one, giving an empty list until they load.
 */
import { useQuery } from "@tanstack/react-query";
import { characterQueryKeys } from "@/features/content/characterQueryKeys";

export function useGetSimilarCharacterRecommendations(characterId: string) {
  const { data } = useQuery(
    characterQueryKeys.getSimilarCharacterRecommendations({ characterId, limit: 10 }),
  );
  return data?.characters ?? [];
}
