import { createContext } from "react";
import type { PartyMessage, PartyTypingUser } from "@/features/partyChat/records";
import type { ShortcutUsage } from "@/features/shortcuts/records";
import { createContextHook } from "@/lib/createContextHook";

export type PartyChatSocketState = {
  isConnected: boolean;
  /** Socket.IO has stopped reconnecting: show a button for `reconnect`. */
  hasLostConnection: boolean;
  /** The placeholder of the streaming answer. For its text: `useStreamingText(message.streamingId)`. */
  streamingMessage?: PartyMessage;
  /** The number of playing messages in this turn. */
  currentTurnCount: number;
  /** The story has just started, and the list hasn't scrolled to its first message yet. */
  hasStarted: boolean;
  showCountdown: boolean;
  isInputFocused: boolean;
};

export type PartySendRequest = {
  eventName: "sendUserTalkMessage" | "sendPlayingMessage";
  /** With the shortcut as a token. */
  message: string;
  partyChatId: string;
  /** Restores the text to the input. */
  restoreInputCallback: () => void;
  shortcutUsage?: ShortcutUsage;
};

/** Stable functions. */
export type PartyChatSocketAction = {
  handleSendMessage: (request: PartySendRequest) => Promise<void>;
  handleStartPartyChat: () => Promise<void>;
  handleSkip: () => Promise<void>;
  handleProceed: () => Promise<void>;
  handleRetry: () => Promise<void>;
  handleSendEmoji: (emoji: { partyChatEmojiId: string }) => Promise<void>;
  /** Called once a second while the input has focus. */
  handleStartUserTyping: () => void;
  setHasStarted: (hasStarted: boolean) => void;
  setShowCountdown: (isShown: boolean) => void;
  setIsInputFocused: (isFocused: boolean) => void;
  /** For the next message's events: the asterisk button was used. */
  notePressedSituationalPrompt: () => void;
  removeExpiredTypingUsers: () => void;
  removeEmojiAnimation: (id: string) => void;
  reconnect: () => void;
};

export type PartyChatTypingUsers = ReadonlyMap<string, PartyTypingUser & { timestamp: number }>;

export type PartyEmojiAnimation = {
  id: string;
  emojiImageUrl: string;
  profileImageUrl: string;
  startTime: number;
};

export const PartyChatSocketStateContext = createContext<PartyChatSocketState | null>(null);
export const PartyChatSocketActionContext = createContext<PartyChatSocketAction | null>(null);
/** Apart from the other state, because they change each second. */
export const PartyChatTypingContext = createContext<PartyChatTypingUsers | null>(null);
export const PartyChatEmojiContext = createContext<PartyEmojiAnimation[] | null>(null);

const message = (name: string) => `${name} must be used within PartyChatSocketProvider`;

export const usePartyChatSocketState = createContextHook(
  PartyChatSocketStateContext,
  message("usePartyChatSocketState"),
);
export const usePartyChatSocketAction = createContextHook(
  PartyChatSocketActionContext,
  message("usePartyChatSocketAction"),
);
/** Typing members by user id. */
export const usePartyChatTypingUsers = createContextHook(
  PartyChatTypingContext,
  message("usePartyChatTypingUsers"),
);
/** The animated emojis, oldest first. */
export const usePartyChatEmojiAnimations = createContextHook(
  PartyChatEmojiContext,
  message("usePartyChatEmojiAnimations"),
);
