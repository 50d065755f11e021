/*
 * Subscribes to a series or ends the subscription, depending on the state asked for. The answer is
 * merged into the cached series first, so its button and count can change before the refetch that
 * follows.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { deleteStorySeriesSubscription } from "@/features/series/api/deleteStorySeriesSubscription";
import { postStorySeriesSubscription } from "@/features/series/api/postStorySeriesSubscription";
import type { StorySeries } from "@/features/series/records";
import { storySeriesQueryKeys } from "@/features/series/storySeriesQueryKeys";
import { haptic } from "@/platform/haptic";
import { useRefreshSeries } from "./useRefreshSeries";

type Variables = { seriesId: string; isSubscribed: boolean };

export function useMutateStorySeriesSubscribe() {
  const queryClient = useQueryClient();
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ seriesId, isSubscribed }: Variables) =>
      (isSubscribed ? postStorySeriesSubscription : deleteStorySeriesSubscription)({ seriesId }),
    onError: handleErrorWithToast,
    onSuccess({ isSubscribed, subscriberCount }, variables) {
      if (variables.isSubscribed) haptic.success();
      const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId: variables.seriesId });
      // Only the two subscription fields are replaced. If the series isn't cached, the updater
      // gives undefined and nothing is written, which avoids a record with just those fields.
      queryClient.setQueryData<StorySeries>(
        queryKey,
        (series) => series && { ...series, isSubscribed, subscriberCount },
      );
      refreshSeries("getMySubscribedStorySeries");
    },
  });
}
