import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getStoryTastePreview } from "./api/getStoryTastePreview";
import { getStoryTasteTags } from "./api/getStoryTasteTags";

export const storyTasteQueryKeys = createQueryKeys("@storyTaste", {
  getStoryTasteTags: { queryKey: null, queryFn: getStoryTasteTags },
  getStoryTastePreview: (params: { tagCodes: string[] }) => ({
    queryKey: [params],
    queryFn: () => getStoryTastePreview(params),
  }),
});
