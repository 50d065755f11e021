import { useQuery } from "@tanstack/react-query";
import { collectedEndingsQueryKeys } from "./collectedEndingsQueryKeys";
import type { BaseSetEndings } from "./getCollectedEndingsByBaseSet";

export function useGetCollectedEndingsByBaseSet(params: BaseSetEndings) {
  const { data, isLoading } = useQuery({
    ...collectedEndingsQueryKeys.getCollectedEndingsByBaseSet(params),
    enabled: params.snapshotId !== "" && params.baseSetId !== "",
  });
  return { endings: data?.endings ?? [], isLoading };
}
