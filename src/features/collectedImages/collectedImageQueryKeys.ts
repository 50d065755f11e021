/*
 * Pairs four requests, each for one value rather than a paged list, with their cache keys. Hooks
 * spread a whole entry into a query, while invalidators read just its `queryKey`.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getCharacterCollectedImagesNewStatus } from "./api/getCharacterCollectedImagesNewStatus";
import { getCharacterSnapshotCollectedImagesInfo } from "./api/getCharacterSnapshotCollectedImagesInfo";
import { getStoryCollectedImagesNewStatus } from "./api/getStoryCollectedImagesNewStatus";
import { getStorySnapshotCollectedImagesInfo } from "./api/getStorySnapshotCollectedImagesInfo";

export const collectedImageQueryKeys = createQueryKeys("@collectedImage", {
  // The id is both in the key and in the request. Left out of the key, two characters would share
  // one cached answer.
  getCharacterCollectedImagesNewStatus: (characterId: string) => ({
    queryKey: [characterId],
    queryFn: () => getCharacterCollectedImagesNewStatus(characterId),
  }),
  // Keyed by snapshot, so each snapshot id has a cached answer of its own.
  getCharacterSnapshotCollectedImagesInfo: (snapshotId: string) => ({
    queryKey: [snapshotId],
    queryFn: () => getCharacterSnapshotCollectedImagesInfo(snapshotId),
  }),
  getStoryCollectedImagesNewStatus: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getStoryCollectedImagesNewStatus(storyId),
  }),
  getStorySnapshotCollectedImagesInfo: (snapshotId: string) => ({
    queryKey: [snapshotId],
    queryFn: () => getStorySnapshotCollectedImagesInfo(snapshotId),
  }),
});
