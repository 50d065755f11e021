import { useQuery } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

export function useGetStorySnapshotCollectedImagesInfo({
  snapshotId = "",
  enabled = true,
}: {
  snapshotId?: string;
  enabled?: boolean;
}) {
  const { data: collectedImagesInfo, isLoading } = useQuery({
    ...collectedImageQueryKeys.getStorySnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });
  return { collectedImagesInfo, isLoading };
}
