/*
 * Sends a report on a series and shows failures as a toast; no cached data is touched on success.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postStorySeriesReport } from "@/features/series/api/postStorySeriesReport";

export function useMutateStorySeriesReport() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({ mutationFn: postStorySeriesReport, onError: handleErrorWithToast });
}
