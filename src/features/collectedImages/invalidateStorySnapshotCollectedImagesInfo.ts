/*
 * Marks the image info of one story snapshot stale, leaving the info of other snapshots as it is.
 */
import type { QueryClient } from "@tanstack/react-query";
import { collectedImageQueryKeys } from "./collectedImageQueryKeys";

type Options = { queryClient: QueryClient; snapshotId: string };

export const invalidateStorySnapshotCollectedImagesInfo = ({ queryClient, snapshotId }: Options) =>
  queryClient.invalidateQueries({
    queryKey: collectedImageQueryKeys.getStorySnapshotCollectedImagesInfo(snapshotId).queryKey,
  });
