import { useQuery } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

export function useGetStorySnapshotCollectedImagesInfo({
  snapshotId = "",
  enabled = true,
}: {
  snapshotId?: string;
  enabled?: boolean;
}) {
  const {
    data: collectedImagesInfo,
    errorUpdateCount,
    isFetching,
    refetch,
  } = useQuery({
    ...collectedImageQueryKeys.getStorySnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });
  /** Nothing is known yet, also while it is asked for again. */
  const hasFailed = errorUpdateCount > 0 && !collectedImagesInfo;
  return { collectedImagesInfo, hasFailed, isFetching, refetch };
}
