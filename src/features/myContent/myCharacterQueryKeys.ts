/*
 * Defines the queries that ask whether a release request exists, one for content by id and type,
 * the other for a character by id.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getMyCharacterReleaseRequestStatus } from "./api/getMyCharacterReleaseRequestStatus";
import { getMyContentReleaseRequestStatus } from "./api/getMyContentReleaseRequestStatus";

/** Whether the author has answered a sanction already. */
export const myCharacterQueryKeys = createQueryKeys("@myCharacter", {
  getMyContentReleaseRequesteStatus: (id: string, type: string) => ({
    queryKey: [id],
    queryFn: () => getMyContentReleaseRequestStatus(id, type),
  }),
  getMyCharacterReleaseRequesteStatus: (id: string) => ({
    queryKey: [id],
    // The arrow passes the id along; given directly, the function would receive React Query's
    // context object instead.
    queryFn: () => getMyCharacterReleaseRequestStatus(id),
  }),
});
