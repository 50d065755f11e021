import { useQuery } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

export function useGetCharacterSnapshotCollectedImagesInfo({
  snapshotId = "",
  enabled = true,
}: {
  snapshotId?: string;
  enabled?: boolean;
}) {
  const { data: collectedImagesInfo, isLoading } = useQuery({
    ...collectedImageQueryKeys.getCharacterSnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });
  return { collectedImagesInfo, isLoading };
}
