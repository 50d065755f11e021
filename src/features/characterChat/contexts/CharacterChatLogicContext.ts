import type { LegendListRef } from "@legendapp/list/react-native";
import { createContext, type RefObject } from "react";
import type { TextInput } from "react-native";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import type { ChatMessageListSortOrder, ChatModel } from "@/features/chat/records";
import type { InputSelection } from "@/features/chat/roomInput";
import { createContextHook } from "@/lib/createContextHook";

/** "error" while the connection is lost. */
export type CharacterChatStreamStatus = "ready" | "loading" | "streaming" | "error";

/** State for all messages. It doesn't change while typing or streaming. */
export type CharacterChatLogicState = {
  streamStatus: CharacterChatStreamStatus;
  /** "loading" or "streaming". */
  isStreaming: boolean;
  sortOrder: ChatMessageListSortOrder;
  editingMessageId: string | null;
  isEditPending: boolean;
  deleteSelectedId: string | null;
  isDeletePending: boolean;
  chatModelId?: string;
  isModelSelectBottomSheetVisible: boolean;
};

/** The newest turn. Apart from the other state, because it changes with each message. */
export type CharacterChatNewestTurn = {
  /** Its versions, newest first; empty in an empty room. */
  newestGroup: CharacterChatMessage[];
  /** The version that the user has selected. */
  selectedMessageInGroup: CharacterChatMessage | null;
  /** The displayed version. */
  newestMessage?: CharacterChatMessage;
};

export type CharacterChatSuggestionState = {
  suggestion: string[] | null;
  isSuggestionLoading: boolean;
};

/** Apart from the other state, because it changes with each key press. */
export type CharacterChatInputState = { inputValue: string; selection: InputSelection };

export type EditedMessage = { _id: string; content: string };

export type SendOptions = {
  /** "click" from the send button, "pull" from the list; undefined for suggestions. */
  actionType?: "click" | "pull";
  /** The asterisk button for actions was used. */
  asteriskClicked?: boolean;
  isRecommended?: boolean;
};

/** Stable functions: components that only use them don't rerender. */
export type CharacterChatLogicAction = {
  inputRef: RefObject<TextInput | null>;
  listRef: RefObject<LegendListRef | null>;
  /** The current text, for event handlers. */
  readInput: () => string;
  setInputValue: (text: string | ((old: string) => string)) => void;
  /** Replaces the text and moves the cursor to its end. */
  fillInput: (text: string) => void;
  setSelection: (selection: InputSelection) => void;
  /** Scrolls to the newest message. */
  scrollToTop: () => void;
  startEdit: (message: EditedMessage) => void;
  cancelEdit: () => void;
  /** Ends edit mode when the text is saved. Shows errors, then rejects. */
  saveEdit: (content: string) => Promise<void>;
  /** Shows errors, then rejects. */
  deleteMessage: (messageId: string) => Promise<void>;
  setDeleteSelectedId: (messageId: string | null) => void;
  setSelectedMessageInGroup: (message: CharacterChatMessage | null) => void;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
  getSuggestion: () => void;
  removeSuggestion: () => void;
  /** Without a message the character continues. A text that can't be sent returns to the input. */
  sendMessage: (message?: string, options?: SendOptions) => void;
  rerollMessage: () => void;
  checkScheduledSubmitMessage: () => boolean;
  consumeScheduledSubmitMessage: () => void;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  /** Whether the model sheet may open. */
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
