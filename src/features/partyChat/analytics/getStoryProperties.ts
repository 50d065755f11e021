import type { PartyChatCharacterInfo } from "@/features/partyChat/contexts/PartyChatDataContext";

/** A party's story, as every event of its room tells it. */
export const getStoryProperties = (info: PartyChatCharacterInfo) => ({
  character_category: info.characterCategory,
  character_genre: info.characterGenre,
  character_id: info.characterId,
  character_name: info.characterName,
  character_target: info.characterTarget,
  creator_id: info.creatorId,
  creator_name: info.creatorName,
  is_owner: info.isOwner,
  prompt_category: info.promptCategory,
  starting_set_count: info.startingSetCount,
  visibility: info.visibility,
});
