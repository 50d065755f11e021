/*
 * Gives a function that invalidates the series queries in one go. Keys match by prefix, so every
 * cached query whose key starts with one of the _def keys becomes stale, whatever its arguments,
 * and those in use load again.
 */
import { useQueryClient } from "@tanstack/react-query";
import { storySeriesInfiniteQueries, storySeriesQueryKeys } from "@/features/series/queries";

const { getStorySeriesStories, getMySubscribedStorySeries, getUserStorySeries, getMySelectableStories } =
  storySeriesInfiniteQueries;

/** All that shows series or their stories. */
const SERIES = [
  storySeriesQueryKeys,
  getStorySeriesStories,
  getMySubscribedStorySeries,
  getUserStorySeries,
  getMySelectableStories,
];

export function useRefetchStorySeriesData() {
  const queryClient = useQueryClient();
  return {
    // allSettled doesn't reject when one reload fails, so a caller that awaits it still goes on to
    // its next step.
    refreshStorySeriesData: () =>
      Promise.allSettled(SERIES.map(({ _def }) => queryClient.invalidateQueries({ queryKey: _def }))),
  };
}
