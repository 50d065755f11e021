import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getStoryCollectedImagesNewStatus } from "./getStoryCollectedImagesNewStatus";

export const collectedImageQueryKeys = createQueryKeys("@collectedImage", {
  getStoryCollectedImagesNewStatus: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getStoryCollectedImagesNewStatus(storyId),
  }),
});
