/*
 * Runs a deletion of recent keywords and, once it has succeeded, filters the cached list with the
 * caller's `isKept`. A failed request leaves the list alone and goes to the toast handler.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { homeQueryKeys } from "@/features/content/homeQueries";

type Recent = { keywords?: string[] };
type Options<Variables> = {
  forget: (variables: Variables) => Promise<unknown>;
  isKept: (keyword: string, variables: Variables) => boolean;
};

/** The words go once the server has forgotten them, before the list is read anew. */
export function useForgetKeywords<Variables>({ forget, isKept }: Options<Variables>) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { queryKey } = homeQueryKeys.getRecentSearchKeywords;
  return useMutation({
    mutationFn: forget,
    onSuccess(_answer, variables) {
      // The refetch isn't awaited; the filtered list is shown until its answer arrives.
      void queryClient.invalidateQueries({ queryKey });
      // If nothing is cached, the updater returns undefined and the cache stays untouched.
      queryClient.setQueryData(
        queryKey,
        (recent: Recent | undefined) =>
          recent && {
            ...recent,
            keywords: (recent.keywords ?? []).filter((word) => isKept(word, variables)),
          },
      );
    },
    onError: handleErrorWithToast,
  });
}
