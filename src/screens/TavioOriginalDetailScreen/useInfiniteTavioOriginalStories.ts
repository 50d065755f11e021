/*
 * Joins the chosen sort with the guest's query target into one infinite query, which stays idle
 * until the caller sets enabled.
 */
import { useStoryList } from "@/components/story/cards/VerticalCardList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { useGuestQueryTarget } from "@/features/home/targetPreference";

/** The stories of the originals programme. */
export function useInfiniteTavioOriginalStories({ sort, enabled }: { sort: string; enabled: boolean }) {
  const target = useGuestQueryTarget();
  return useStoryList({
    ...homeInfiniteQueries.getTavioOriginalStories({ isOriginal: true, sort, target }),
    enabled,
  });
}
