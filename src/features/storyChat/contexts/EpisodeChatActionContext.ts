import { createContext, type RefObject } from "react";
import type { TextInput } from "react-native";
import type { ChatModel } from "@/features/chat/records";
import type { InputSelection } from "@/features/chat/roomInput";
import type { ShortcutChip } from "@/features/shortcuts/records";
import type { ChatMessage } from "@/features/storyChat/records";
import { createContextHook } from "@/lib/createContextHook";

export type EpisodeChatActionState = {
  /** The room's draft, or the new text of the edited message. */
  input: string;
  chip: ShortcutChip | null;
  selection: InputSelection;
  isSavingEdit: boolean;
  isInputExpanded: boolean;
  isModelSelectBottomSheetVisible: boolean;
};

export type EpisodeChatAction = {
  inputRef: RefObject<TextInput | null>;
  /** The current text, for event handlers. */
  readInput: () => string;
  /** Fills the input with a sent message. */
  startEdit: (message: ChatMessage) => void;
  setInput: (text: string | ((old: string) => string)) => void;
  setChip: (chip: ShortcutChip | null) => void;
  setSelection: (selection: InputSelection) => void;
  setHasPressedSituationalPrompt: (hasPressed: boolean) => void;
  setIsInputExpanded: (isExpanded: boolean) => void;
  setIsModelSelectBottomSheetVisible: (isVisible: boolean) => void;
  /** Whether the model sheet may open. */
  onPressModelSelect: () => boolean;
  onPressModel: (model: ChatModel) => void;
  onPressCharacterInfo: () => void;
  /** The send button: sends, continues without a message, or asks to stop. */
  onPressSend: (actionType?: "click" | "pull") => void;
  onPressSubmitEdit: () => void;
  onPressContinue: () => void;
  onPressRecommendedChatAnswer: (text: string) => void;
  onPressEditRecommendedChatAnswer: (text: string) => void;
};

export const EpisodeChatActionStateContext = createContext<EpisodeChatActionState | null>(null);
export const EpisodeChatActionContext = createContext<EpisodeChatAction | null>(null);

export const useEpisodeChatActionState = createContextHook(
  EpisodeChatActionStateContext,
  "useEpisodeChatActionState must be used within EpisodeChatActionProvider",
);
export const useEpisodeChatAction = createContextHook(
  EpisodeChatActionContext,
  "useEpisodeChatAction must be used within EpisodeChatActionProvider",
);
