import { getStory } from "@/features/storyDetail/getStory";
import { createQueryKeys } from "@/services/query/createQueryKeys";

export const homeQueryKeys = createQueryKeys("@home", {
  getStory: (storyId: string) => ({ queryKey: [storyId], queryFn: () => getStory(storyId) }),
});
