/*
 * Fetches one page of the epilogues collected for an ending. The snapshot and ending ids go into
 * the path, and what remains, the order and the cursor, becomes the query string.
 */
import type { EpilogueOrder, EpiloguePage } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export type CollectedEpilogues = { snapshotId: string; endingId: string; orderBy: EpilogueOrder };

export const getCollectedEpilogues = ({
  snapshotId,
  endingId,
  ...params
}: CollectedEpilogues & CursorParams) =>
  ApiInstance.Tavio.get<EpiloguePage>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/base-endings/${endingId}/epilogues`,
    { params },
  );
