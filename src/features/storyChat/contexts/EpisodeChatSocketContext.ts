import { createContext } from "react";
import type { ShortcutUsage } from "@/features/shortcuts/records";
import type { ChatMessage } from "@/features/storyChat/records";
import { createContextHook } from "@/lib/createContextHook";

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

/** How a generation was asked for; it goes into the events about it. */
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
  /** The text of a message, with its shortcut written in. */
  message?: string;
  /** Puts the sent text, chip and cursor back into the input. */
  restoreInput?: () => void;
};

/** The generation in progress. */
export type GenerationRecord = GenerationKind & {
  /** Also the placeholder answer's id and `streamingId`. */
  generateGroupId: string;
  prevParentTurnId?: string;
  startAt: number;
};

export type EpisodeChatSocketState = {
  /** Not READY from the moment an answer is asked for until it is there or has failed. */
  streamingStatus: EpisodeChatStreamingStatus;
  /** The line is down and nothing tries to restore it: offer `reconnect`. */
  hasLostConnection: boolean;
  /** The story has reached an ending. */
  hasDisabledChatInput: boolean;
  /** The stat bar shows that its values are being worked out. */
  isEpilogueParameterLoading: boolean;
};

export type EpisodeChatSocketTransientState = {
  /** The version on screen of the newest turn. */
  lastMessage?: ChatMessage;
};

export type EpisodeChatSocketAction = {
  handleSend: (request: GenerateRequest) => void;
  handleReroll: (request: GenerateRequest) => void;
  handleContinue: (request: GenerateRequest) => void;
  handleAutoPlay: (request: GenerateRequest) => void;
  handleStop: () => void;
  /** Has the epilogue of an ending written again, for free. */
  handleRegenerateEpilogue: (messageId: string) => void;
  /** Whether a request waits until the list stands newest-first again. */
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
