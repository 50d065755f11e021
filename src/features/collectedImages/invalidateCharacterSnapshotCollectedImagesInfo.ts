/*
 * Marks the image info of one character snapshot stale. Other snapshots have other keys and keep
 * their data.
 */
import type { QueryClient } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

type Options = { queryClient: QueryClient; snapshotId: string };

export const invalidateCharacterSnapshotCollectedImagesInfo = ({ queryClient, snapshotId }: Options) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getCharacterSnapshotCollectedImagesInfo(snapshotId).queryKey,
  });
