/*
 * Loads the image info of a character snapshot, and sends no request by itself until the
 * snapshot's id is known.
 */
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";
import { useCollectedImagesInfo } from "./useCollectedImagesInfo";

type Options = { snapshotId?: string; enabled?: boolean };

export const useGetCharacterSnapshotCollectedImagesInfo = ({ snapshotId = "", enabled = true }: Options) =>
  useCollectedImagesInfo({
    ...collectedImageQueryKeys.getCharacterSnapshotCollectedImagesInfo(snapshotId),
    enabled: enabled && snapshotId !== "",
  });
