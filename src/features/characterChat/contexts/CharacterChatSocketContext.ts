import { createContext } from "react";
import type { CharacterChat } from "@/features/characterChat/records";
import type { ChatModel } from "@/features/chat/records";
import type { Character } from "@/features/content/records";
import { createContextHook } from "@/lib/createContextHook";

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
