/*
 * Joins three queries into one list of drafts and reports loading and failure beside it. Works
 * from the unsaved query are added only if no saved draft has the same workId, so a work held in
 * both places appears once, in its saved form.
 */
import { useQuery } from "@tanstack/react-query";
import { differenceBy } from "es-toolkit";
import { myContentsQueryKeys } from "@/features/myContent/myContentsQueryKeys";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { DraftListEntry } from "./getDraftName";

const { STORY, CHARACTER } = CONTENT_CATEGORY;

/** What the signed-in author has begun and not registered: what no server has yet, then stories, then characters. */
export function useDrafts() {
  const enabled = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const stories = useQuery({ ...myContentsQueryKeys.getMyTempStories, enabled });
  const characters = useQuery({ ...myContentsQueryKeys.getMyTempCharacters, enabled });
  const { data: unsaved = [] } = useQuery({ ...myContentsQueryKeys.getUnsavedWorks, enabled });
  // For a character the workId is its characterId, not the _id of the draft, since that is the id
  // compared below.
  const saved: DraftListEntry[] = [
    ...(stories.data?.tempStories ?? []).map((content) => ({ type: STORY, workId: content._id, content })),
    ...(characters.data?.characterDrafts ?? []).map((content) => ({
      type: CHARACTER,
      workId: content.characterId,
      content,
    })),
  ];
  // With unsaved A and B and saved B and C, only A remains, and the entries become A, B, C.
  const unknown = differenceBy(unsaved, saved, ({ workId }) => workId);
  return {
    entries: [...unknown.map((work) => ({ ...work, isUnsaved: true })), ...saved],
    isLoading: stories.isLoading || characters.isLoading,
    failed: [stories, characters].filter(({ isError, data }) => isError && !data),
  };
}
