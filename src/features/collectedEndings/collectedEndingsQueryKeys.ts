import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getCollectedEndingsNewStatus } from "./getCollectedEndingsNewStatus";

export const collectedEndingsQueryKeys = createQueryKeys("@collectedEndings", {
  getCollectedEndingsNewStatus: ({ storyId }: { storyId: string }) => ({
    queryKey: [storyId],
    queryFn: () => getCollectedEndingsNewStatus({ storyId }),
  }),
});
