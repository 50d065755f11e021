/*
 * Turns a loaded story into the flat record that a chat room works with, and opens the story's
 * page from that record. The hook gathers the story, the viewer's id and the adult verification,
 * then leaves all decisions to getEpisodeChatCharacterInfo, which reads nothing but its arguments.
 * Ownership and the safety block are worked out first, because isProhibited combines both.
 * useOpenStoryInfo reads the finished record from the room's context instead of deriving it again.
 */
import type { Story } from "@/features/content/records";
import { useGetStory } from "@/features/content/storyQueries";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useLogEpisodeChatEvent } from "./analytics/roomEvents";
import { type EpisodeChatCharacterInfo, useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";

/**
 * A story in one of these states is prohibited for its owner too.
 */
const UNAVAILABLE = ["deleted", "blocked"];

/**
 * Without a zorliUid the viewer owns no story, so private ones are prohibited.
 */
type Viewer = { zorliUid?: string; isAdultVerified: boolean };

export function getEpisodeChatCharacterInfo(
  story: Story,
  baseSetId: string | undefined,
  { zorliUid, isAdultVerified }: Viewer,
): EpisodeChatCharacterInfo {
  const startingSets = story.startingSets ?? [];
  const creatorId = story.creator?.zorliUid ?? "";
  // A story without a creator belongs to nobody, whatever the viewer's id.
  const isOwner = creatorId !== "" && creatorId === zorliUid;
  // Owning the story doesn't lift this: an unverified author is kept out of their own adult story.
  const isSafetyBlocked = story.isAdult && !isAdultVerified;
  // An unknown or absent baseSetId selects the first starting set; a story without sets leaves
  // selectedStartingSet undefined. The image falls back with ||, so an empty address is passed
  // over as well.
  return {
    characterId: story._id,
    characterName: story.name,
    characterCategory: (story.categories ?? []).map(({ name }) => name ?? "").join(","),
    characterGenre: story.genre?.name ?? "",
    characterTarget: story.target?.name ?? "",
    creatorId,
    creatorName: story.creator?.nickname ?? "",
    isAdult: story.isAdult,
    isOwner,
    isSafetyBlocked,
    isProhibited:
      isSafetyBlocked || UNAVAILABLE.includes(story.status) || (story.visibility === "private" && !isOwner),
    profileImage: story.portraitImage?.w600 || story.profileImage?.w600 || DEFAULT_CHARACTER_IMAGE_URL,
    promptCategory: story.promptTemplate?.name ?? "",
    selectedStartingSet: startingSets.find((set) => set.baseSetId === baseSetId) ?? startingSets[0],
    situationImageCount: story.imageCount,
    startingSetCount: startingSets.length,
    startingSets,
    status: story.status,
    visibility: story.visibility,
  };
}

/** The room's story, once it is loaded. `name`: the story's name in the room's version. */
export function useGetEpisodeChatCharacterInfo({
  characterId,
  baseSetId,
  name,
}: {
  characterId: string;
  baseSetId?: string;
  name?: string;
}): EpisodeChatCharacterInfo | undefined {
  const { character } = useGetStory({ storyId: characterId, throwOnError: true });
  const zorliUid = useUserProfileStore(({ userProfile }) => userProfile?.zorliUid);
  // Once the status is known to be unverified, the next render turns an adult story into a blocked
  // one.
  const { isKnown, isAdultVerified } = useAdultVerificationStatus();
  // Assume a verified adult until the status is loaded, so that cached rooms open immediately.
  const viewer = { zorliUid, isAdultVerified: isAdultVerified || !isKnown };
  // The room's name wins over the story's present one. The spread makes a copy, so the story held
  // by the query keeps its own name.
  return (
    character &&
    getEpisodeChatCharacterInfo({ ...character, name: name ?? character.name }, baseSetId, viewer)
  );
}

/** Opens the page of the room's story. */
export function useOpenStoryInfo() {
  const navigation = useRootNavigation();
  const { characterInfo, funnelId, selectedStartingSet } = useEpisodeChatDataState();
  const { logClickCharacterInfo } = useLogEpisodeChatEvent();
  // The page receives the room's funnelId and both ids of the chosen set, so it can start from the
  // same set. Without a chosen set both ids are undefined.
  return () => {
    logClickCharacterInfo();
    navigation.navigate("StoryInfoScreen", {
      characterId: characterInfo.characterId,
      funnelId,
      baseSetId: selectedStartingSet?.baseSetId,
      initialStartingSetId: selectedStartingSet?._id,
    });
  };
}
