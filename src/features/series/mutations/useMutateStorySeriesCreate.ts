import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { beginStorySeries } from "@/features/series/api/beginStorySeries";
import { storySeriesQueryKeys } from "@/features/series/storySeriesQueryKeys";
import { useRefreshSeries } from "./useRefreshSeries";

/** For one form, which makes one series. */
export function useMutateStorySeriesCreate() {
  const [save] = useState(beginStorySeries);
  const queryClient = useQueryClient();
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: save,
    onError: handleErrorWithToast,
    onSuccess(series, { force }) {
      if (series?._id) {
        const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId: series._id });
        queryClient.setQueryData(queryKey, series);
      }
      refreshSeries("getUserStorySeries", "getMySelectableStories");
      // Stories have left the series that they were in.
      if (force) refreshSeries("getStorySeriesStories");
    },
  });
}
