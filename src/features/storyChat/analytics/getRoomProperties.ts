/*
 * Turns the open room's state into flat snake_case properties for analytics events. The story part
 * needs only `characterInfo`; the room part spreads it and adds the chat's id and two fixed
 * labels.
 */
import type { EpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";

/** What every event of an open room tells about its story. */
export const getStoryProperties = ({ characterInfo: info }: Pick<EpisodeChatDataState, "characterInfo">) => ({
  character_category: info.characterCategory,
  character_genre: info.characterGenre,
  character_id: info.characterId,
  character_name: info.characterName,
  character_target: info.characterTarget,
  creator_id: info.creatorId,
  creator_name: info.creatorName,
  is_adult: info.isAdult,
  is_owner: info.isOwner,
  prompt_category: info.promptCategory,
  visibility: info.visibility,
});

/**
 * The `Pick` lets a caller pass any object with these two fields, without the rest of the room's
 * state.
 */
export const getRoomProperties = (room: Pick<EpisodeChatDataState, "characterInfo" | "chatId">) => ({
  ...getStoryProperties(room),
  chat_id: room.chatId,
  feature_name: "character",
  service_detail: "chat",
});
