/**
 * Offers the two message roles as constants and as a type.
 */
export const EpisodeChatMessageRole = { USER: "user", ASSISTANT: "assistant" } as const;
export type EpisodeChatMessageRole = (typeof EpisodeChatMessageRole)[keyof typeof EpisodeChatMessageRole];
