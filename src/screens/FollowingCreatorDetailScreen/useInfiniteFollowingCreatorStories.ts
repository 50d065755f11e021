import { useStoryList } from "@/components/story/cards/VerticalCardList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { toSafetyFilter } from "@/features/home/curations";

/** New stories by those whom the reader follows. */
export const useInfiniteFollowingCreatorStories = ({ filter }: { filter?: string }) =>
  useStoryList(homeInfiniteQueries.getFollowingCreatorStories(toSafetyFilter(filter)));
