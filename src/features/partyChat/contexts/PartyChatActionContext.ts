import { createContext, type RefObject } from "react";
import type { TextInput } from "react-native";
import type { InputSelection } from "@/features/chat/roomInput";
import type { PartyChatEmoji } from "@/features/partyChat/records";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { createContextHook } from "@/lib/createContextHook";

export type PartyActionButton = {
  type: "start" | "skip";
  text: string;
  disabled: boolean;
  onPress: () => void;
};

/** The input and the buttons of the turn. It changes with each key press: don't use it in rows. */
export type PartyChatActionState = {
  input: string;
  chip: ShortcutChip | null;
  selection: InputSelection;
  /** The user has skipped the turn, an answer is streaming, or settings are being saved. */
  isSendingDisabled: boolean;
  isShowingActionButton: boolean;
  actionButtonProps: PartyActionButton;
  isShowingProceedButton: boolean;
  isProceedingDisabled: boolean;
};

/** Stable functions. */
export type PartyChatAction = {
  inputRef: RefObject<TextInput | null>;
  setInput: (text: string | ((old: string) => string)) => void;
  setChip: (chip: ShortcutChip | null) => void;
  setSelection: (selection: InputSelection) => void;
  /** The send button. */
  onPressHandleStream: () => void;
  onPressProceed: () => void;
  onPressRetry: () => void;
  onPressEmoji: (emoji: PartyChatEmoji) => void;
};

export const PartyChatActionStateContext = createContext<PartyChatActionState | null>(null);
export const PartyChatActionContext = createContext<PartyChatAction | null>(null);

export const usePartyChatActionState = createContextHook(
  PartyChatActionStateContext,
  "usePartyChatActionState must be used within PartyChatActionProvider",
);
export const usePartyChatAction = createContextHook(
  PartyChatActionContext,
  "usePartyChatAction must be used within PartyChatActionProvider",
);
