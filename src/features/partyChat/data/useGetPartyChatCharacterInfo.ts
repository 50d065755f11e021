/*
 * Flattens a loaded story into the plain fields that the room's context carries, and compares its
 * creator with the current user. Missing names and lists become empty texts or 0.
 */
import { useGetStory } from "@/features/content/storyQueries";
import type { PartyChatCharacterInfo } from "@/features/partyChat/contexts/PartyChatDataContext";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** The facts of a party's story; nothing until it is loaded. */
export function useGetPartyChatCharacterInfo(storyId?: string): PartyChatCharacterInfo | undefined {
  const { character: story } = useGetStory({ storyId, throwOnError: true });
  const zorliUid = useCurrentUserStore(({ currentUser }) => currentUser?.zorliUid);
  if (!story) return undefined;
  const { creator } = story;
  // Categories named "A", nothing and "B" give "A,,B". `isOwner` checks for an undefined id first,
  // since otherwise a missing user and a missing creator would count as equal.
  return {
    characterCategory: (story.categories ?? []).map(({ name }) => name ?? "").join(","),
    characterGenre: story.genre?.name,
    characterId: story._id,
    characterName: story.name,
    characterTarget: story.target?.name,
    creatorId: creator?.zorliUid ?? "",
    creatorName: creator?.nickname ?? "",
    isOwner: zorliUid !== undefined && zorliUid === creator?.zorliUid,
    promptCategory: story.promptTemplate?.name,
    situationImageCount: story.imageCount,
    startingSetCount: story.startingSets?.length ?? 0,
    visibility: story.visibility,
  };
}
