import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { storySeriesInfiniteQueries } from "@/features/series/storySeriesInfiniteQueries";
import { storySeriesQueryKeys } from "@/features/series/storySeriesQueryKeys";

type ListName = keyof typeof storySeriesInfiniteQueries;

/** After a write: every series that is known, and the lists that it shows in, are asked for again. */
export function useRefreshSeries() {
  const queryClient = useQueryClient();
  const refresh = (queryKey: QueryKey) => void queryClient.invalidateQueries({ queryKey });
  return (...lists: ListName[]) => {
    refresh(storySeriesQueryKeys.getStorySeries._def);
    for (const name of lists) refresh(storySeriesInfiniteQueries[name]._def);
  };
}
