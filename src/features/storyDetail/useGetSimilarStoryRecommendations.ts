/*
 * Asks for up to ten stories similar to the given one, and gives an empty list while there is no
 * data.
 */
import { useQuery } from "@tanstack/react-query";
import { storyQueryKeys } from "@/features/content/storyQueries";
import { useGuestQueryTarget } from "@/features/home/targetPreference";

export function useGetSimilarStoryRecommendations(storyId: string) {
  const target = useGuestQueryTarget();
  const { data } = useQuery(storyQueryKeys.getSimilarStoryRecommendations({ limit: 10, storyId, target }));
  return data?.stories ?? [];
}
