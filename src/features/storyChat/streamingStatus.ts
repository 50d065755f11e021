/** Where a room's generation stands. */
export const EpisodeChatStreamingStatus = {
  LOADING: "loading",
  STREAMING: "streaming",
  READY: "ready",
  DISCONNECTED: "disconnected",
} as const;
/**
 * Shares the constant's name, so one import gives both the values and their union.
 */
export type EpisodeChatStreamingStatus =
  (typeof EpisodeChatStreamingStatus)[keyof typeof EpisodeChatStreamingStatus];

/**
 * Disconnected counts as not answering, just like ready.
 */
export const isAnswering = (status: EpisodeChatStreamingStatus): boolean =>
  status === EpisodeChatStreamingStatus.LOADING || status === EpisodeChatStreamingStatus.STREAMING;
