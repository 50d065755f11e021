/*
 * Fetches the collected endings of one base set in a snapshot. Without an `orderBy` it asks for
 * "newest", and the answer may lack the `endings` list altogether.
 */
import type { CollectedEnding } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type BaseSetEndings = { snapshotId: string; baseSetId: string; orderBy?: "newest" | "rarity" };

export const getCollectedEndingsByBaseSet = ({ snapshotId, baseSetId, orderBy = "newest" }: BaseSetEndings) =>
  ApiInstance.Tavio.get<{ endings?: CollectedEnding[] }>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/base-sets/${baseSetId}/endings`,
    { params: { orderBy } },
  );
