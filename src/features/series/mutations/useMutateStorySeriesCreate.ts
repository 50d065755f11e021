/*
 * Creates a series, stores the returned record under its detail key and then refreshes the lists
 * it affects. Failures go to the toast handler and leave the cache as it was.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postStorySeries } from "@/features/series/api/postStorySeries";
import { storySeriesQueryKeys } from "@/features/series/storySeriesQueryKeys";
import { useRefreshSeries } from "./useRefreshSeries";

export function useMutateStorySeriesCreate() {
  const queryClient = useQueryClient();
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postStorySeries,
    onError: handleErrorWithToast,
    onSuccess(series, { force }) {
      if (series?._id) {
        const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId: series._id });
        // Comes before the refresh, since setting data would clear the invalidated mark and make
        // the record count as fresh.
        queryClient.setQueryData(queryKey, series);
      }
      refreshSeries("getUserStorySeries", "getMySelectableStories");
      // Stories have left the series that they were in.
      if (force) refreshSeries("getStorySeriesStories");
    },
  });
}
