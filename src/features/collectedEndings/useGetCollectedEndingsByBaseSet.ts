import { useQuery } from "@tanstack/react-query";
import type { BaseSetEndings } from "./api/getCollectedEndingsByBaseSet";
import { collectedEndingsQueryKeys } from "./collectedEndingsQueryKeys";

export function useGetCollectedEndingsByBaseSet(params: BaseSetEndings) {
  const { data, isLoading, isError, refetch } = useQuery({
    ...collectedEndingsQueryKeys.getCollectedEndingsByBaseSet(params),
    enabled: params.snapshotId !== "" && params.baseSetId !== "",
  });
  return {
    endings: data?.endings ?? [],
    isLoading,
    /** Nothing is known. */
    hasFailed: isError && !data,
    refetch,
  };
}
