import { createContext } from "react";
import type { SendOptions } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import type { AnswerStatus } from "@/features/chatEngine/answers/AnswersOptions";
import { createContextHook } from "@/lib/createContextHook";

export type AnswerKind = SendOptions & {
  /** What was sent; empty when the character goes on, or answers once more. */
  message: string;
  isReroll: boolean;
  /** The version that was on screen when another was asked for. */
  chosenVersionId?: string;
};

export type AnswerRequest = {
  event: "send" | "autoPlay" | "reroll";
  kind: AnswerKind;
  /** The sent message's own id, made once. */
  messageId?: string;
  /** The turn that another version is asked for. */
  parentMessageId?: string;
  prevMessageId?: string;
  restoreInput?: () => void;
};

type CharacterChatAnswers = {
  status: AnswerStatus;
  /** The answer on its way was asked for by this window, not by the reader's other ones. */
  isAskedFor: boolean;
  /** Resolves with true once the server has taken the request. Failures have been told by then. */
  ask: (request: AnswerRequest) => Promise<boolean>;
};

/** The room's answers, for its own logic. */
export const CharacterChatAnswersContext = createContext<CharacterChatAnswers | null>(null);
export const useCharacterChatAnswers = createContextHook(
  CharacterChatAnswersContext,
  "useCharacterChatAnswers must be used within a CharacterChatSocketProvider",
);
