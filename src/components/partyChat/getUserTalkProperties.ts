/*
 * Flattens a room's character info and its user talk state into one set of event properties. The
 * fixed values are the same for every room; the others are copied from the argument.
 */
import type { PartyChatCharacterInfo } from "@/features/partyChat/contexts/PartyChatDataContext";

/**
 * impId may be left out; imp_id is then null, so the key stays in the event.
 */
type Room = { info: PartyChatCharacterInfo; partyChatId: string; isUserTalkEnabled: boolean; impId?: string };

/** What all events about user talk carry. */
export const getUserTalkProperties = ({ info, partyChatId, isUserTalkEnabled, impId }: Room) => ({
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
