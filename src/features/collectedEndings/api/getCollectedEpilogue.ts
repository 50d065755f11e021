/*
 * Fetches a single epilogue from a snapshot. Both ids are part of the path, so the epilogue id
 * alone isn't enough.
 */
import type { Epilogue } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type CollectedEpilogue = { snapshotId: string; epilogueId: string };

export const getCollectedEpilogue = ({ snapshotId, epilogueId }: CollectedEpilogue) =>
  ApiInstance.Tavio.get<Epilogue>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/epilogues/${epilogueId}`,
  );
