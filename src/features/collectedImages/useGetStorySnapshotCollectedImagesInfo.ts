/*
 * Loads the image info of a story snapshot, and sends no request by itself until the snapshot's id
 * is known.
 */
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";
import { useCollectedImagesInfo } from "./useCollectedImagesInfo";

type Options = { snapshotId?: string; enabled?: boolean };

export const useGetStorySnapshotCollectedImagesInfo = ({ snapshotId = "", enabled = true }: Options) =>
  useCollectedImagesInfo({
    ...collectedImageQueryKeys.getStorySnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });
