/*
 * Fetches one page of a story's shared epilogues within a base set. The two ids form the path,
 * while the order and the cursor are sent as query parameters.
 */
import type { EpilogueOrder, EpiloguePage } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export type ShareEpilogues = { storyId: string; baseSetId: string; orderBy: EpilogueOrder };

export const getShareEpilogues = ({ storyId, baseSetId, ...params }: ShareEpilogues & CursorParams) =>
  ApiInstance.Tavio.get<EpiloguePage>(
    apiPath`/collected-endings/share/stories/${storyId}/base-sets/${baseSetId}/epilogues`,
    { params },
  );
