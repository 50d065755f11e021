/*
 * Fetches the collected images info for a story snapshot in one answer, without paging. It needs
 * the snapshot's id, not the story's.
 */
import type { CollectedImagesInfo } from "@/features/collectedImages/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getStorySnapshotCollectedImagesInfo = (snapshotId: string) =>
  ApiInstance.Tavio.get<CollectedImagesInfo>(apiPath`/collected-images/story-snapshots/${snapshotId}/info`);
