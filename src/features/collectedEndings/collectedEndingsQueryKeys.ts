import { createQueryKeys } from "@/services/query/createQueryKeys";
import { type BaseSetEndings, getCollectedEndingsByBaseSet } from "./getCollectedEndingsByBaseSet";
import { getCollectedEndingsNewStatus } from "./getCollectedEndingsNewStatus";

export const collectedEndingsQueryKeys = createQueryKeys("@collectedEndings", {
  getCollectedEndingsByBaseSet: ({ snapshotId, baseSetId, orderBy = "newest" }: BaseSetEndings) => ({
    queryKey: [snapshotId, baseSetId, orderBy],
    queryFn: () => getCollectedEndingsByBaseSet({ snapshotId, baseSetId, orderBy }),
  }),
  getCollectedEndingsNewStatus: ({ storyId }: { storyId: string }) => ({
    queryKey: [storyId],
    queryFn: () => getCollectedEndingsNewStatus({ storyId }),
  }),
});
