/**
 * Names the states that an epilogue's generation can be in, as constants and a union type.
 */
export const EpisodeChatEpilogueStreamingStatus = {
  READY: "ready",
  REQUESTED: "requested",
  LOADING: "loading",
  STREAMING: "streaming",
  ERROR: "error",
} as const;
export type EpisodeChatEpilogueStreamingStatus =
  (typeof EpisodeChatEpilogueStreamingStatus)[keyof typeof EpisodeChatEpilogueStreamingStatus];
