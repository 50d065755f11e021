import { hashKey, type QueryClient, type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { haptic } from "@/platform/haptic";
import {
  deleteStorySeries,
  deleteStorySeriesSubscription,
  patchStorySeries,
  postStorySeries,
  postStorySeriesPublish,
  postStorySeriesReport,
  postStorySeriesStoriesSort,
  postStorySeriesSubscription,
  postStorySeriesUnpublish,
  postTempStory,
} from "./api";
import { storySeriesInfiniteQueries, storySeriesQueryKeys } from "./queries";
import type { StorySeries } from "./records";

/** Forgets a record as soon as no screen shows it: one that does would ask for it again. */
function dropWhenUnused(queryClient: QueryClient, queryKey: QueryKey) {
  const cache = queryClient.getQueryCache();
  const query = cache.find({ queryKey });
  if (!query) return;
  if (query.getObserversCount() === 0) return cache.remove(query);
  const stop = cache.subscribe((event) => {
    if (event.query !== query || event.type !== "observerRemoved" || query.getObserversCount() > 0) return;
    stop();
    cache.remove(query);
  });
}

/** Begins the story that somebody writes on a series. */
export function useCreateFanficTempStory() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({ mutationFn: postTempStory, onError: handleErrorWithToast });
}

type ListName = keyof typeof storySeriesInfiniteQueries;

/** After a write: every series that is known, and the lists that it shows in, are asked for again. */
function useRefreshSeries() {
  const queryClient = useQueryClient();
  const refresh = (queryKey: QueryKey) => void queryClient.invalidateQueries({ queryKey });
  return (...lists: ListName[]) => {
    refresh(storySeriesQueryKeys.getStorySeries._def);
    for (const name of lists) refresh(storySeriesInfiniteQueries[name]._def);
  };
}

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
        queryClient.setQueryData(queryKey, series);
      }
      refreshSeries("getUserStorySeries", "getMySelectableStories");
      // Stories have left the series that they were in.
      if (force) refreshSeries("getStorySeriesStories");
    },
  });
}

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
        predicate: ({ queryHash }) => queryHash !== hashKey(queryKey),
      });
      for (const { _def } of [getUserStorySeries, getMySubscribedStorySeries, getMySelectableStories])
        void queryClient.invalidateQueries({ queryKey: _def });
    },
  });
}

export function useMutateStorySeriesPatch() {
  const queryClient = useQueryClient();
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchStorySeries,
    onError: handleErrorWithToast,
    onSuccess(series) {
      if (series?._id) {
        const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId: series._id });
        queryClient.setQueryData(queryKey, series);
      }
      refreshSeries("getUserStorySeries", "getStorySeriesStories", "getMySelectableStories");
    },
  });
}

type MutateStorySeriesPublishVariables = { seriesId: string; publish: boolean };

/** Publishes a series, or withdraws it. */
export function useMutateStorySeriesPublish() {
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ seriesId, publish }: MutateStorySeriesPublishVariables) =>
      (publish ? postStorySeriesPublish : postStorySeriesUnpublish)({ seriesId }),
    onError: handleErrorWithToast,
    onSuccess(_answer, { publish }) {
      if (publish) haptic.success();
      refreshSeries("getUserStorySeries", "getMySubscribedStorySeries");
    },
  });
}

export function useMutateStorySeriesReport() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({ mutationFn: postStorySeriesReport, onError: handleErrorWithToast });
}

export function useMutateStorySeriesStoriesSort() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({ mutationFn: postStorySeriesStoriesSort, onError: handleErrorWithToast });
}

type MutateStorySeriesSubscribeVariables = { seriesId: string; isSubscribed: boolean };

export function useMutateStorySeriesSubscribe() {
  const queryClient = useQueryClient();
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ seriesId, isSubscribed }: MutateStorySeriesSubscribeVariables) =>
      (isSubscribed ? postStorySeriesSubscription : deleteStorySeriesSubscription)({ seriesId }),
    onError: handleErrorWithToast,
    onSuccess({ isSubscribed, subscriberCount }, variables) {
      if (variables.isSubscribed) haptic.success();
      const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId: variables.seriesId });
      queryClient.setQueryData<StorySeries>(
        queryKey,
        (series) => series && { ...series, isSubscribed, subscriberCount },
      );
      refreshSeries("getMySubscribedStorySeries");
    },
  });
}
