import { createContext } from "react";
import type { CharacterChat } from "@/features/characterChat/records";
import type { AnswerStatus } from "@/features/chat/answers";
import type { ChatModel } from "@/features/chat/records";
import type { Character } from "@/features/content/records";
import { createContextHook } from "@/lib/createContextHook";
import type { SendOptions } from "./CharacterChatLogicContext";

export type CharacterChatSocketStatus = "idle" | "creating-chat" | "connecting" | "connected" | "error";

/** The open room. Nothing inside it is drawn before its record is there. */
export type CharacterChatSocketState = {
  character: Character;
  chat: CharacterChat;
  chatId: string;
  isNewlyCreatedChat: boolean;
  availableModels: ChatModel[];
  currentChatModel?: ChatModel;
  funnelId?: string;
  status: CharacterChatSocketStatus;
  /** The line is down and nothing tries to restore it: offer `reconnect`. */
  hasLostConnection: boolean;
  reconnect: () => void;
};

export const CharacterChatSocketContext = createContext<CharacterChatSocketState | null>(null);

export const useCharacterChatSocket = createContextHook(
  CharacterChatSocketContext,
  "useCharacterChatSocket must be used within a CharacterChatSocketProvider",
);

export type AnswerKind = SendOptions & {
  /** What was sent; empty when the character goes on, or answers once more. */
  message: string;
  isReroll: boolean;
};

export type AnswerRequest = {
  event: "send" | "autoPlay" | "reroll";
  kind: AnswerKind;
  /** The turn that another version is asked for. */
  parentMessageId?: string;
  prevMessageId?: string;
  restoreInput?: () => void;
};

type CharacterChatAnswers = {
  status: AnswerStatus;
  /** Resolves with true when the server has accepted the request. Failures are explained by then. */
  ask: (request: AnswerRequest) => Promise<boolean>;
};

/** The room's answers, for its own logic. */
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

/** The switch of the cover that lies over the whole room while it can't be used. */
export const useCharacterChatLoadingContext = createContextHook(
  CharacterChatLoadingContext,
  "useCharacterChatLoadingContext must be used within CharacterChatLoadingProvider",
);
