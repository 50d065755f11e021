/*
 * Deletes a series and clears it from the cache without asking for it again. Its own record is
 * dropped once no screen uses it, while the other series and the three lists that may hold it are
 * invalidated.
 */
import { hashKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { deleteStorySeries } from "@/features/series/api/deleteStorySeries";
import { storySeriesInfiniteQueries } from "@/features/series/storySeriesInfiniteQueries";
import { storySeriesQueryKeys } from "@/features/series/storySeriesQueryKeys";
import { dropWhenUnused } from "./dropWhenUnused";

const { getUserStorySeries, getMySubscribedStorySeries, getMySelectableStories } = storySeriesInfiniteQueries;

export function useMutateStorySeriesDelete() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: deleteStorySeries,
    onError: handleErrorWithToast,
    onSuccess(_answer, { seriesId }) {
      const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId });
      dropWhenUnused(queryClient, queryKey);
      void queryClient.invalidateQueries({
        queryKey: storySeriesQueryKeys.getStorySeries._def,
        // Without this exception, a screen still showing the deleted series would refetch it at
        // once, before it has had time to close.
        predicate: ({ queryHash }) => queryHash !== hashKey(queryKey),
      });
      for (const { _def } of [getUserStorySeries, getMySubscribedStorySeries, getMySelectableStories])
        void queryClient.invalidateQueries({ queryKey: _def });
    },
  });
}
