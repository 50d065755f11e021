/*
 * Saves a new genre order and brings the caches in line with it. On success the cached list is
 * rearranged first, then the list and the home data are loaded again and a toast is shown; a
 * failure leaves the cache alone and goes to the error handler.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { putHomeGenres } from "@/features/content/api";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import type { HomeGenrePage } from "./useGetHomeGenres";

/** Puts the home's genres in another order. */
export function usePutHomeGenres() {
  const queryClient = useQueryClient();
  const { refreshHomeData } = useRefetchHomeData();
  const { handleErrorWithToast } = useApiErrorHandler();
  const toast = useToast();
  return useMutation({
    mutationFn: putHomeGenres,
    // With pages a, b, c cached and pageIds [c, a, x], the cache becomes [c, a]: the unknown x
    // adds nothing, and b is gone until the list is loaded again. With nothing cached, the updater
    // returns undefined and nothing is written.
    onSuccess(_answer, { pageIds }) {
      // In its new order at once: until it is loaded again, the old one would come back.
      queryClient.setQueryData(
        etcQueryKeys.getHomeGenres.queryKey,
        (known?: { pages: HomeGenrePage[] }) =>
          known && {
            pages: pageIds.flatMap((id) => known.pages.find(({ _id }) => _id === id) ?? []),
          },
      );
      void queryClient.invalidateQueries({ queryKey: etcQueryKeys.getHomeGenres.queryKey });
      void refreshHomeData();
      toast({ title: "개인 맞춤 설정이 수정되었습니다" });
    },
    onError: handleErrorWithToast,
  });
}
