/*
 * Builds property objects for analytics events, one from a story and one from the room's flat
 * character info; neither function sends anything. Both use the same keys for category, genre, id,
 * name, target, creator name and prompt category, so events from either source can be compared. A
 * story without a genre, target or prompt template gives undefined for that key.
 */
import { getIsOwner, joinCategories } from "@/features/cards/cardEvents";
import type { Story } from "@/features/content/records";
import type { PartyChatCharacterInfo } from "@/features/partyChat/contexts/PartyChatDataContext";

/** Event properties of a party's story. */
export const getPartyStoryProperties = (story: Story) => ({
  character_category: joinCategories(story),
  character_genre: story.genre?.name,
  character_id: story._id,
  character_name: story.name,
  character_target: story.target?.name,
  creator_name: story.creator.nickname,
  is_owner: getIsOwner(story),
  prompt_category: story.promptTemplate?.name,
});

type UserTalkOptions = {
  info: PartyChatCharacterInfo;
  partyChatId: string;
  isUserTalkEnabled: boolean;
  /**
   * Becomes null when left out, so the event has an imp_id key either way.
   */
  impId?: string;
};

/** Event properties for user talk. */
export const getUserTalkProperties = ({ info, partyChatId, isUserTalkEnabled, impId }: UserTalkOptions) => ({
  character_category: info.characterCategory,
  character_genre: info.characterGenre,
  character_id: info.characterId,
  character_name: info.characterName,
  character_target: info.characterTarget,
  creator_id: info.creatorId,
  creator_name: info.creatorName,
  feature_name: "party_chat",
  imp_id: impId ?? null,
  is_adult: false,
  is_for_funnel: false,
  partychat_id: partyChatId,
  prompt_category: info.promptCategory,
  service_detail: "party_chat_room",
  situation_images: info.situationImageCount,
  usertalk_mode: isUserTalkEnabled,
});
