import { useQuery } from "@tanstack/react-query";
import { myContentsQueryKeys } from "@/features/myContent/myContentsQueryKeys";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { DraftListEntry } from "./getDraftName";

/** What the signed-in author has begun and not registered: stories, then characters. */
export function useDrafts() {
  const enabled = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const stories = useQuery({ ...myContentsQueryKeys.getMyTempStories, enabled });
  const characters = useQuery({ ...myContentsQueryKeys.getMyTempCharacters, enabled });
  const entries: DraftListEntry[] = [
    ...(stories.data?.tempStories ?? []).map((content) => ({ type: "story" as const, content })),
    ...(characters.data?.characterDrafts ?? []).map((content) => ({ type: "character" as const, content })),
  ];
  return {
    entries,
    isLoading: stories.isLoading || characters.isLoading,
    failed: [stories, characters].filter(({ isError, data }) => isError && !data),
  };
}
