/*
 * Pairs the unpaged requests for collected endings with their cache keys, so that a component can
 * pass an entry straight to `useQuery` and others can invalidate the same key. Every entry that
 * takes parameters puts all of them into its key; a parameter left out there would let different
 * answers share one cache entry.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { type BaseSetEndings, getCollectedEndingsByBaseSet } from "./api/getCollectedEndingsByBaseSet";
import { getCollectedEndingsInfoBySnapshot } from "./api/getCollectedEndingsInfoBySnapshot";
import { getCollectedEndingsNewStatus } from "./api/getCollectedEndingsNewStatus";
import { type CollectedEpilogue, getCollectedEpilogue } from "./api/getCollectedEpilogue";
import { getCustomEndingCardCostInfo } from "./api/getCustomEndingCardCostInfo";
import { type CustomEndingCardRequest, getCustomEndingCardStatus } from "./api/getCustomEndingCardStatus";
import { getShareBaseInfo } from "./api/getShareBaseInfo";

export const collectedEndingsQueryKeys = createQueryKeys("@collectedEndings", {
  // The default is applied before the key is built, so a call without `orderBy` and one with
  // "newest" share a cache entry, while "rarity" has its own.
  getCollectedEndingsByBaseSet: ({ snapshotId, baseSetId, orderBy = "newest" }: BaseSetEndings) => ({
    queryKey: [snapshotId, baseSetId, orderBy],
    queryFn: () => getCollectedEndingsByBaseSet({ snapshotId, baseSetId, orderBy }),
  }),
  getCollectedEndingsInfoBySnapshot: ({ snapshotId }: { snapshotId: string }) => ({
    queryKey: [snapshotId],
    queryFn: () => getCollectedEndingsInfoBySnapshot({ snapshotId }),
  }),
  getCollectedEndingsNewStatus: ({ storyId }: { storyId: string }) => ({
    queryKey: [storyId],
    queryFn: () => getCollectedEndingsNewStatus({ storyId }),
  }),
  getCollectedEpilogue: ({ snapshotId, epilogueId }: CollectedEpilogue) => ({
    queryKey: [snapshotId, epilogueId],
    queryFn: () => getCollectedEpilogue({ snapshotId, epilogueId }),
  }),
  getCustomEndingCardCostInfo: () => ({ queryKey: [""], queryFn: getCustomEndingCardCostInfo }),
  // Each order has a request id of its own, so a new order doesn't start from the finished status
  // of the last one.
  getCustomEndingCardStatus: ({ epilogueId, requestId }: CustomEndingCardRequest) => ({
    queryKey: [epilogueId, requestId],
    queryFn: () => getCustomEndingCardStatus({ epilogueId, requestId }),
  }),
  getShareBaseInfo: ({ storyId }: { storyId: string }) => ({
    queryKey: [storyId],
    queryFn: () => getShareBaseInfo({ storyId }),
  }),
});
