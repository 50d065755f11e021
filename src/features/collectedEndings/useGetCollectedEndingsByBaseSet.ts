/*
 * Loads the endings of one starting set within a snapshot, and waits until both ids are non-empty.
 */
import { useQuery } from "@tanstack/react-query";
import type { BaseSetEndings } from "./api/getCollectedEndingsByBaseSet";
import { collectedEndingsQueryKeys } from "./collectedEndingsQueryKeys";

export function useGetCollectedEndingsByBaseSet(params: BaseSetEndings) {
  // `errorUpdateCount` keeps its value when a retry starts, which `isError` doesn't without data;
  // `hasFailed` relies on that.
  const { data, isLoading, isFetching, errorUpdateCount, refetch } = useQuery({
    ...collectedEndingsQueryKeys.getCollectedEndingsByBaseSet(params),
    enabled: params.snapshotId !== "" && params.baseSetId !== "",
  });
  return {
    endings: data?.endings ?? [],
    isLoading,
    isFetching,
    /** Nothing is known yet, also while it is asked for again. */
    hasFailed: errorUpdateCount > 0 && !data,
    refetch,
  };
}
