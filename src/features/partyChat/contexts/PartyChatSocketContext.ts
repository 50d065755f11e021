import { createContext } from "react";
import type { PartyMessage, PartyTypingUser } from "@/features/partyChat/records";
import type { ShortcutUsage } from "@/features/shortcuts/records";
import { createContextHook } from "@/lib/createContextHook";

export type PartyChatSocketState = {
  /** The room has been entered, and the line holds. */
  isConnected: boolean;
  /** The line is down and nothing tries to restore it: offer `reconnect`. */
  hasLostConnection: boolean;
  /** The placeholder of the answer being written. Its growing text: `useStreamingText(message.streamingId)`. */
  streamingMessage?: PartyMessage;
  /** The playing messages of this turn. */
  currentTurnCount: number;
  /** The story has just begun; until the list has moved to its first words. */
  hasStarted: boolean;
  showCountdown: boolean;
  isInputFocused: boolean;
};

export type PartySendRequest = {
  eventName: "sendUserTalkMessage" | "sendPlayingMessage";
  /** With the chip's command as a token. */
  message: string;
  partyChatId: string;
  /** Puts the text back into the input. */
  restoreInputCallback: () => void;
  shortcutUsage?: ShortcutUsage;
};

/** These functions stay the same as long as the room is open. */
export type PartyChatSocketAction = {
  handleSendMessage: (request: PartySendRequest) => Promise<void>;
  handleStartPartyChat: () => Promise<void>;
  handleSkip: () => Promise<void>;
  handleProceed: () => Promise<void>;
  handleRetry: () => Promise<void>;
  handleSendEmoji: (emoji: { partyChatEmojiId: string }) => Promise<void>;
  /** Once a second while the input has the focus. */
  handleStartUserTyping: () => void;
  setHasStarted: (hasStarted: boolean) => void;
  setShowCountdown: (isShown: boolean) => void;
  setIsInputFocused: (isFocused: boolean) => void;
  /** The marker for what one does was used; the next message's events tell so. */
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
/** Apart from the rest: they change each second, and only a line and a layer of the room draw them. */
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
/** The members who are typing, by user id. */
export const usePartyChatTypingUsers = createContextHook(
  PartyChatTypingContext,
  message("usePartyChatTypingUsers"),
);
/** The emojis that fly over the room, oldest first. */
export const usePartyChatEmojiAnimations = createContextHook(
  PartyChatEmojiContext,
  message("usePartyChatEmojiAnimations"),
);
