/*
 * Saves changes to a series, stores the returned record under its detail key and then refreshes
 * the lists that show the series or its stories.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { patchStorySeries } from "@/features/series/api/patchStorySeries";
import { storySeriesQueryKeys } from "@/features/series/storySeriesQueryKeys";
import { useRefreshSeries } from "./useRefreshSeries";

export function useMutateStorySeriesPatch() {
  const queryClient = useQueryClient();
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchStorySeries,
    onError: handleErrorWithToast,
    onSuccess(series) {
      // An answer without an id is not cached, but the refresh below still runs.
      if (series?._id) {
        const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId: series._id });
        queryClient.setQueryData(queryKey, series);
      }
      refreshSeries("getUserStorySeries", "getStorySeriesStories", "getMySelectableStories");
    },
  });
}
