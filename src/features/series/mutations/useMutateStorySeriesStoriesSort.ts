/*
 * Asks the server to order the given stories; the caller uses the answer, as nothing is written to
 * the cache.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postStorySeriesStoriesSort } from "@/features/series/api/postStorySeriesStoriesSort";

export function useMutateStorySeriesStoriesSort() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({ mutationFn: postStorySeriesStoriesSort, onError: handleErrorWithToast });
}
