/*
 * Wraps the series write calls in React Query mutations that show failures as a toast and then
 * bring the cache in line with what was written. A record that comes back from the server goes
 * straight into the cache under its detail key. After that the series details and the lists that
 * the write affects are invalidated, so mounted ones refetch and the others do so when next used.
 * Deleting takes its own path, because the deleted series must not be asked for again.
 */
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

/** Removes a query once no screen uses it. Removing it earlier would refetch it. */
function removeWhenUnused(queryClient: QueryClient, queryKey: QueryKey) {
  const cache = queryClient.getQueryCache();
  // `find` matches the exact key, so queries for other series are left alone.
  const query = cache.find({ queryKey });
  if (!query) return;
  if (query.getObserversCount() === 0) return cache.remove(query);
  // The count is checked again at each removal: with two screens open, closing the first leaves 1
  // and the listener waits, and closing the second leaves 0 and the query goes.
  const stop = cache.subscribe((event) => {
    if (event.query !== query || event.type !== "observerRemoved" || query.getObserversCount() > 0) return;
    // Unsubscribes first, so the listener runs its cleanup once and doesn't outlive the query.
    stop();
    cache.remove(query);
  });
}

export function useCreateFanficTempStory() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({ mutationFn: postTempStory, onError: handleErrorWithToast });
}

/**
 * Taken from the query object's keys, so a misspelled list name fails to compile.
 */
type ListName = keyof typeof storySeriesInfiniteQueries;

/** Invalidates all series and the given lists. */
function useRefreshSeries() {
  const queryClient = useQueryClient();
  const invalidate = (queryKey: QueryKey) => void queryClient.invalidateQueries({ queryKey });
  return (...lists: ListName[]) => {
    // `_def` is the key without its params, so it matches the details of every series, whatever
    // the id.
    invalidate(storySeriesQueryKeys.getStorySeries._def);
    for (const name of lists) invalidate(storySeriesInfiniteQueries[name]._def);
  };
}

export function useMutateStorySeriesCreate() {
  const queryClient = useQueryClient();
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: postStorySeries,
    onError: handleErrorWithToast,
    // `force` is read from the input that was sent, as the answer is only the series.
    onSuccess(series, { force }) {
      if (series?._id) {
        const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId: series._id });
        // Written before the refresh, because setting data clears the invalidated mark that the
        // refresh leaves.
        queryClient.setQueryData(queryKey, series);
      }
      refreshSeries("getUserStorySeries", "getMySelectableStories");
      // `force` moves stories out of their old series.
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
      removeWhenUnused(queryClient, queryKey);
      void queryClient.invalidateQueries({
        queryKey: storySeriesQueryKeys.getStorySeries._def,
        // Spares the deleted series: a screen that still shows it would otherwise refetch a record
        // that is gone.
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
      // A patch can change which stories belong to the series, so the story lists are refreshed
      // along with the user's series.
      refreshSeries("getUserStorySeries", "getStorySeriesStories", "getMySelectableStories");
    },
  });
}

/**
 * `publish` is the state wanted, not the current one.
 */
type PublishVariables = { seriesId: string; publish: boolean };

export function useMutateStorySeriesPublish() {
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ seriesId, publish }: PublishVariables) =>
      (publish ? postStorySeriesPublish : postStorySeriesUnpublish)({ seriesId }),
    onError: handleErrorWithToast,
    onSuccess(_answer, { publish }) {
      if (publish) haptic.success();
      // No record is written here, so the new state reaches mounted screens through the refetch.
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

type SubscribeVariables = { seriesId: string; isSubscribed: boolean };

export function useMutateStorySeriesSubscribe() {
  const queryClient = useQueryClient();
  const refreshSeries = useRefreshSeries();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: ({ seriesId, isSubscribed }: SubscribeVariables) =>
      (isSubscribed ? postStorySeriesSubscription : deleteStorySeriesSubscription)({ seriesId }),
    onError: handleErrorWithToast,
    // State and count come from the server's answer, while the haptic follows what the user asked
    // for.
    onSuccess({ isSubscribed, subscriberCount }, variables) {
      if (variables.isSubscribed) haptic.success();
      const { queryKey } = storySeriesQueryKeys.getStorySeries({ seriesId: variables.seriesId });
      // When the series isn't cached, the updater gives undefined and React Query writes nothing,
      // so no partial record appears.
      queryClient.setQueryData<StorySeries>(
        queryKey,
        (series) => series && { ...series, isSubscribed, subscriberCount },
      );
      refreshSeries("getMySubscribedStorySeries");
    },
  });
}
