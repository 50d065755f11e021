/*
 * Defines the queries for the author's story drafts, character drafts and release request status.
 * The draft queries take no arguments and ask for a fixed limit of 10.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getMyCharacterDrafts } from "./api/getMyCharacterDrafts";
import { getMyContentReleaseRequestStatus } from "./api/getMyContentReleaseRequestStatus";
import { getMyTempStories } from "./api/getMyTempStories";

export const myContentsQueryKeys = createQueryKeys("@myContents", {
  getMyTempStories: { queryKey: null, queryFn: () => getMyTempStories({ limit: 10 }) },
  getMyTempCharacters: { queryKey: null, queryFn: () => getMyCharacterDrafts({ limit: 10 }) },
  // Both arguments are in the key, so the same id under two types is cached apart.
  getMyCharacterReleaseRequesteStatus: (id: string, type: string) => ({
    queryKey: [id, type],
    queryFn: () => getMyContentReleaseRequestStatus(id, type),
  }),
});
