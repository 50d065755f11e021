import { createContext } from "react";
import type { ShortcutUsage } from "@/features/shortcuts/records";
import type { ChatMessage } from "@/features/storyChat/records";
import { createContextHook } from "@/lib/createContextHook";

/** The state of the room's current answer. */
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

/** How an answer was requested, for its events. */
export type GenerationKind = {
  actionType?: "click" | "pull";
  isAutoPlay: boolean;
  isContinue: boolean;
  isRecommended: boolean;
  isReroll: boolean;
  hasPressedSituationalPrompt: boolean;
  shortcutUsage?: ShortcutUsage;
};

export type GenerateRequest = GenerationKind & {
  /** The message, with its shortcut as a token. */
  message?: string;
  /** Restores the sent text and chip to the input. */
  restoreInput?: () => void;
};

/** A requested answer. */
export type GenerationRecord = GenerationKind & {
  /** Also the placeholder's id and `streamingId`. */
  generateGroupId: string;
  prevParentTurnId?: string;
  startAt: number;
};

export type EpisodeChatSocketState = {
  /** Not READY from the request of an answer until it is complete or has failed. */
  streamingStatus: EpisodeChatStreamingStatus;
  /** Socket.IO has stopped reconnecting: show a button for `reconnect`. */
  hasLostConnection: boolean;
  /** The story has reached an ending. */
  hasDisabledChatInput: boolean;
  /** The server calculates the stats. */
  isEpilogueParameterLoading: boolean;
};

export type EpisodeChatSocketTransientState = {
  /** The selected version of the newest turn. */
  lastMessage?: ChatMessage;
};

export type EpisodeChatSocketAction = {
  handleSend: (request: GenerateRequest) => void;
  handleReroll: (request: GenerateRequest) => void;
  handleContinue: (request: GenerateRequest) => void;
  handleAutoPlay: (request: GenerateRequest) => void;
  handleStop: () => void;
  /** Regenerates an epilogue, for free. */
  handleRegenerateEpilogue: (messageId: string) => void;
  /** Whether a request waits for the list to be sorted newest-first. */
  checkScheduledSubmitMessage: () => boolean;
  consumeScheduledSubmitMessage: () => void;
  reconnect: () => void;
};

export const EpisodeChatSocketStateContext = createContext<EpisodeChatSocketState | null>(null);
export const EpisodeChatSocketTransientStateContext = createContext<EpisodeChatSocketTransientState | null>(
  null,
);
export const EpisodeChatSocketActionContext = createContext<EpisodeChatSocketAction | null>(null);

const message = (name: string) => `${name} must be used within EpisodeChatSocketProvider`;

export const useEpisodeChatSocketState = createContextHook(
  EpisodeChatSocketStateContext,
  message("useEpisodeChatSocketState"),
);
export const useEpisodeChatSocketTransientState = createContextHook(
  EpisodeChatSocketTransientStateContext,
  message("useEpisodeChatSocketTransientState"),
);
export const useEpisodeChatSocketAction = createContextHook(
  EpisodeChatSocketActionContext,
  message("useEpisodeChatSocketAction"),
);
