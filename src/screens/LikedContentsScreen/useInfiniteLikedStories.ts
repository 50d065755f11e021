import { useStoryList } from "@/components/story/cards/VerticalCardList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { toSafetyFilter } from "@/features/home/curations";

export function useInfiniteLikedStories({ filter }: { filter?: string }) {
  const { characters: stories, ...list } = useStoryList(
    homeInfiniteQueries.getLikedStories(toSafetyFilter(filter)),
  );
  return { stories, ...list };
}
