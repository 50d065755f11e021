/*
 * Fetches the base information about the endings collected in one snapshot, which is addressed by
 * its id in the path.
 */
import type { CollectedEndingsBaseInfo } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getCollectedEndingsInfoBySnapshot = ({ snapshotId }: { snapshotId: string }) =>
  ApiInstance.Tavio.get<CollectedEndingsBaseInfo>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/base-info`,
  );
