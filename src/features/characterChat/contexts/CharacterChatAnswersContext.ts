import { createContext } from "react";
import type { SendOptions } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import type { AnswerStatus } from "@/features/chat/answers";
import { createContextHook } from "@/lib/createContextHook";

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
