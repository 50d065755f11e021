import type { EpilogueOrder, EpiloguePage } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";

export type CollectedCustomEndingCards = {
  snapshotId: string;
  orderBy: EpilogueOrder;
  /** Leaves out those whose text could not be written. */
  exceptError?: boolean;
};

/** The epilogues that have cards of the reader's own. */
export const getCollectedCustomEndingCards = ({
  snapshotId,
  ...params
}: CollectedCustomEndingCards & CursorParams) =>
  ApiInstance.Tavio.get<EpiloguePage>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/user-custom-endings`,
    { params },
  );
