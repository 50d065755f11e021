import type { LegendListRef } from "@legendapp/list/react-native";
import { createContext, type RefObject } from "react";
import type { TextInput } from "react-native";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import type { ChatMessageListSortOrder, ChatModel } from "@/features/chat/records";
import type { InputSelection } from "@/features/chat/roomInput";
import { createContextHook } from "@/lib/createContextHook";

/** "error" while the connection is lost. */
export type CharacterChatStreamStatus = "ready" | "loading" | "streaming" | "error";

/** What every message may need to know. It never changes while somebody types or an answer grows. */
export type CharacterChatLogicState = {
  streamStatus: CharacterChatStreamStatus;
  /** An answer is on its way: "loading" or "streaming". */
  isStreaming: boolean;
  sortOrder: ChatMessageListSortOrder;
  editingMessageId: string | null;
  /** The edited text is being saved. */
  isEditPending: boolean;
  deleteSelectedId: string | null;
  isDeletePending: boolean;
  chatModelId?: string;
  isModelSelectBottomSheetVisible: boolean;
};

/** The newest turn: it changes with each message, so only what concerns that turn reads it. */
export type CharacterChatNewestTurn = {
  /** Its versions, newest first; empty in an empty room. */
  newestGroup: CharacterChatMessage[];
  /** The version that the reader picked, or null. */
  selectedMessageInGroup: CharacterChatMessage | null;
  /** The version on screen. */
  newestMessage?: CharacterChatMessage;
};

export type CharacterChatSuggestionState = {
  suggestion: string[] | null;
  isSuggestionLoading: boolean;
};

/** What stands in the input: it changes with each letter. */
export type CharacterChatInputState = { inputValue: string; selection: InputSelection };

export type EditedMessage = { _id: string; content: string };

export type SendOptions = {
  /** "click" from the send button, "pull" from the list; missing from a suggestion. */
  actionType?: "click" | "pull";
  /** The marker for what one does was used. */
  asteriskClicked?: boolean;
  isRecommended?: boolean;
};

/** These functions stay the same as long as the room is open: whoever takes only them is never drawn again. */
export type CharacterChatLogicAction = {
  inputRef: RefObject<TextInput | null>;
  listRef: RefObject<LegendListRef | null>;
  /** The latest text, also before the next drawing. */
  readInput: () => string;
  setInputValue: (text: string | ((old: string) => string)) => void;
  /** Puts a whole text there, with the caret at its end. */
  fillInput: (text: string) => void;
  setSelection: (selection: InputSelection) => void;
  /** Shows the newest message. */
  scrollToTop: () => void;
  startEdit: (message: EditedMessage) => void;
  cancelEdit: () => void;
  /** Ends edit mode when the text is saved. Rejects after it has explained a failure. */
  saveEdit: (content: string) => Promise<void>;
  /** Rejects after it has told about a failure. */
  deleteMessage: (messageId: string) => Promise<void>;
  setDeleteSelectedId: (messageId: string | null) => void;
  setSelectedMessageInGroup: (message: CharacterChatMessage | null) => void;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
  getSuggestion: () => void;
  removeSuggestion: () => void;
  /** Without a message the character goes on. The text comes back into the input when it can't be sent. */
  sendMessage: (message?: string, options?: SendOptions) => void;
  rerollMessage: () => void;
  checkScheduledSubmitMessage: () => boolean;
  consumeScheduledSubmitMessage: () => void;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  /** Whether the sheet of chat modes may open. */
  onPressModelSelect: () => boolean;
  onPressModel: (model: ChatModel) => void;
};

export const CharacterChatLogicStateContext = createContext<CharacterChatLogicState | null>(null);
export const CharacterChatNewestTurnContext = createContext<CharacterChatNewestTurn | null>(null);
export const CharacterChatSuggestionContext = createContext<CharacterChatSuggestionState | null>(null);
export const CharacterChatInputContext = createContext<CharacterChatInputState | null>(null);
export const CharacterChatLogicActionContext = createContext<CharacterChatLogicAction | null>(null);

const message = (name: string) => `${name} must be used within CharacterChatLogicProvider`;

export const useCharacterChatLogic = createContextHook(
  CharacterChatLogicStateContext,
  message("useCharacterChatLogic"),
);
export const useCharacterChatNewestTurn = createContextHook(
  CharacterChatNewestTurnContext,
  message("useCharacterChatNewestTurn"),
);
export const useCharacterChatSuggestion = createContextHook(
  CharacterChatSuggestionContext,
  message("useCharacterChatSuggestion"),
);
export const useCharacterChatInputState = createContextHook(
  CharacterChatInputContext,
  message("useCharacterChatInputState"),
);
export const useCharacterChatLogicAction = createContextHook(
  CharacterChatLogicActionContext,
  message("useCharacterChatLogicAction"),
);
