import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getMyCharacterDrafts } from "./api/getMyCharacterDrafts";
import { getMyContentReleaseRequestStatus } from "./api/getMyContentReleaseRequestStatus";
import { getMyTempStories } from "./api/getMyTempStories";
import { unsavedWork } from "./unsavedWork";

export const myContentsQueryKeys = createQueryKeys("@myContents", {
  getMyTempStories: { queryKey: null, queryFn: () => getMyTempStories({ limit: 10 }) },
  getMyTempCharacters: { queryKey: null, queryFn: () => getMyCharacterDrafts({ limit: 10 }) },
  getUnsavedWork: { queryKey: null, queryFn: unsavedWork.find },
  getMyCharacterReleaseRequesteStatus: (id: string, type: string) => ({
    queryKey: [id, type],
    queryFn: () => getMyContentReleaseRequestStatus(id, type),
  }),
});
