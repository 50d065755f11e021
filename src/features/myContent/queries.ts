/*
 * Defines the React Query keys and fetchers for the author's works, drafts and release requests.
 * The key factory puts the scope and the entry's name before the arguments, so equal ids in
 * different entries don't collide.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { createCursorPaginationQuery } from "@/services/query/pagedQueries";
import {
  getMyCharacterDrafts,
  getMyCharacterReleaseRequestStatus,
  getMyContentReleaseRequestStatus,
  getMyContents,
  getMyTempStories,
} from "./api";

/** Whether the author has already requested the release of a restricted work. */
export const myCharacterQueryKeys = createQueryKeys("@myCharacter", {
  getMyContentReleaseRequesteStatus: (id: string, type: string) => ({
    queryKey: [id],
    queryFn: () => getMyContentReleaseRequestStatus(id, type),
  }),
  getMyCharacterReleaseRequesteStatus: (id: string) => ({
    queryKey: [id],
    // Wrapped in an arrow because React Query calls it with a context object, not with the id.
    queryFn: () => getMyCharacterReleaseRequestStatus(id),
  }),
});

export const myContentInfiniteQueries = {
  getMyContents: createCursorPaginationQuery(getMyContents, 20, "getMyContents"),
};

/**
 * With a null key the draft entries are cached under scope and name alone, which fits their fixed
 * limit of 10.
 */
export const myContentsQueryKeys = createQueryKeys("@myContents", {
  getMyTempStories: { queryKey: null, queryFn: () => getMyTempStories({ limit: 10 }) },
  getMyTempCharacters: { queryKey: null, queryFn: () => getMyCharacterDrafts({ limit: 10 }) },
  // The type is part of the key as well as of the request path.
  getMyCharacterReleaseRequesteStatus: (id: string, type: string) => ({
    queryKey: [id, type],
    queryFn: () => getMyContentReleaseRequestStatus(id, type),
  }),
});
