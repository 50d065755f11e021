/**
 * Each constant object shares its name with a type made from its values, so ModelServiceType.STORY
 * and "story" are equally accepted.
 */
export const ChatMessageListSortOrder = { ASC: "asc", DESC: "desc" } as const;
export type ChatMessageListSortOrder =
  (typeof ChatMessageListSortOrder)[keyof typeof ChatMessageListSortOrder];

/** Whose chat models are asked for. */
export const ModelServiceType = { STORY: "story", PARTY_CHAT: "partyChat", CHARACTER: "character" } as const;
export type ModelServiceType = (typeof ModelServiceType)[keyof typeof ModelServiceType];
