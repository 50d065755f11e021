import { useStoryList } from "@/components/story/cards/VerticalCardList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { toSafetyFilter } from "@/features/home/curations";

/** Stories that suit what the reader played. */
export const useInfiniteUserBasedStoryRecommendations = ({ filter }: { filter?: string }) =>
  useStoryList(homeInfiniteQueries.getUserBasedStoryRecommendations(toSafetyFilter(filter)));
