import { createContext } from "react";
import type { CharacterChat } from "@/features/characterChat/records";
import type { AnswerStatus } from "@/features/chat/answers";
import type { ChatModel } from "@/features/chat/records";
import type { Character } from "@/features/content/records";
import { createContextHook } from "@/lib/createContextHook";
import type { SendOptions } from "./CharacterChatLogicContext";

export type CharacterChatSocketStatus = "idle" | "creating-chat" | "connecting" | "connected" | "error";

/** The open room, once it is loaded. */
export type CharacterChatSocketState = {
  character: Character;
  chat: CharacterChat;
  chatId: string;
  isNewlyCreatedChat: boolean;
  availableModels: ChatModel[];
  currentChatModel?: ChatModel;
  funnelId?: string;
  status: CharacterChatSocketStatus;
  /** Socket.IO has stopped reconnecting: show a button for `reconnect`. */
  hasLostConnection: boolean;
  reconnect: () => void;
};

export const CharacterChatSocketContext = createContext<CharacterChatSocketState | null>(null);

export const useCharacterChatSocket = createContextHook(
  CharacterChatSocketContext,
  "useCharacterChatSocket must be used within a CharacterChatSocketProvider",
);

export type AnswerKind = SendOptions & {
  /** The sent text; empty when the character continues or rerolls. */
  message: string;
  isReroll: boolean;
};

export type AnswerRequest = {
  event: "send" | "autoPlay" | "reroll";
  kind: AnswerKind;
  /** For rerolls: the turn that gets another version. */
  parentMessageId?: string;
  prevMessageId?: string;
  restoreInput?: () => void;
};

type CharacterChatAnswers = {
  status: AnswerStatus;
  /** Resolves with whether the server has accepted the request. Shows errors. */
  ask: (request: AnswerRequest) => Promise<boolean>;
};

/** The room's answers, for `CharacterChatLogicProvider`. */
export const CharacterChatAnswersContext = createContext<CharacterChatAnswers | null>(null);
export const useCharacterChatAnswers = createContextHook(
  CharacterChatAnswersContext,
  "useCharacterChatAnswers must be used within a CharacterChatSocketProvider",
);

type CharacterChatLoading = {
  isShowLoadingOverlay: boolean;
  setIsShowLoadingOverlay: (isShown: boolean) => void;
};

export const CharacterChatLoadingContext = createContext<CharacterChatLoading | null>(null);

/** The loading overlay of the whole room. */
export const useCharacterChatLoadingContext = createContextHook(
  CharacterChatLoadingContext,
  "useCharacterChatLoadingContext must be used within CharacterChatLoadingProvider",
);
