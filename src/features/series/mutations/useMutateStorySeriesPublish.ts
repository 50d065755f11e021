/*
 * Switches a series between published and withdrawn with one mutation, then refreshes the series
 * and the lists it shows in.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postStorySeriesPublish } from "@/features/series/api/postStorySeriesPublish";
import { postStorySeriesUnpublish } from "@/features/series/api/postStorySeriesUnpublish";
import { haptic } from "@/platform/haptic";
import { useRefreshSeries } from "./useRefreshSeries";

/**
 * `publish` is the state wanted: true calls the publish endpoint, false the unpublish one.
 */
type Variables = { seriesId: string; publish: boolean };

/** Publishes a series, or withdraws it. */
export function useMutateStorySeriesPublish() {
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ seriesId, publish }: Variables) =>
      (publish ? postStorySeriesPublish : postStorySeriesUnpublish)({ seriesId }),
    onError: handleErrorWithToast,
    onSuccess(_answer, { publish }) {
      // Only publishing gives the success haptic; withdrawing stays silent.
      if (publish) haptic.success();
      refreshSeries("getUserStorySeries", "getMySubscribedStorySeries");
    },
  });
}
