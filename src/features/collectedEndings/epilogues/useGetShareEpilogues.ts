/*
 * Pages through the epilogues offered for sharing, in the same shape as the other epilogue lists.
 * `enabled` stays out of the request params.
 */
import type { ShareEpilogues } from "@/features/collectedEndings/api/getShareEpilogues";
import { collectedEndingsInfiniteQueries } from "@/features/collectedEndings/collectedEndingsInfiniteQueries";
import { useEpilogueList } from "./useEpilogueList";

export const useGetShareEpilogues = ({ enabled = true, ...params }: ShareEpilogues & { enabled?: boolean }) =>
  useEpilogueList({ ...collectedEndingsInfiniteQueries.getShareEpilogues(params), enabled });
