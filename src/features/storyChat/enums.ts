/** Where a room's generation stands. */
export const EpisodeChatStreamingStatus = {
  LOADING: "loading",
  STREAMING: "streaming",
  READY: "ready",
  DISCONNECTED: "disconnected",
} as const;
export type EpisodeChatStreamingStatus =
  (typeof EpisodeChatStreamingStatus)[keyof typeof EpisodeChatStreamingStatus];

export const isAnswering = (status: EpisodeChatStreamingStatus): boolean =>
  status === EpisodeChatStreamingStatus.LOADING || status === EpisodeChatStreamingStatus.STREAMING;

export const EpisodeChatEpilogueStreamingStatus = {
  READY: "ready",
  REQUESTED: "requested",
  LOADING: "loading",
  STREAMING: "streaming",
  ERROR: "error",
} as const;
export type EpisodeChatEpilogueStreamingStatus =
  (typeof EpisodeChatEpilogueStreamingStatus)[keyof typeof EpisodeChatEpilogueStreamingStatus];

/** How the reader likes story chats to look: as a book's page or as bubbles. */
export const EpisodeChatBubbleTheme = { NOVEL: "novel", CHAT: "chat" } as const;
export type EpisodeChatBubbleTheme = (typeof EpisodeChatBubbleTheme)[keyof typeof EpisodeChatBubbleTheme];
