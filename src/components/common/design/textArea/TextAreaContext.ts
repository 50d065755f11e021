import { createContext } from "react";
import type { InputState } from "@/components/common/design/input/InputState";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
import type { ColorTokens } from "@/components/common/design/tokens/colors";
import { createContextHook } from "@/lib/createContextHook";

export type TextAreaInternalState = "enabled" | "filled" | "typing" | "error" | "error_focus" | "disabled";

export type TextAreaContextValue = {
  value: string;
  /** In UTF-16 code units, as `maxLength` and `selection`. */
  textLength: number;
  hasText: boolean;
  state: InputState;
  internalState: TextAreaInternalState;
  isFocused: boolean;
  isError: boolean;
  isDisabled: boolean;
  maxLength?: number;
  colors: ColorTokens;
  isDark: boolean;
  selection: TextSelection;
  /** Moves the caret in the field. */
  setSelection: (selection: TextSelection) => void;
  setFocused: (isFocused: boolean) => void;
  onTextChange: (text: string) => void;
};

export const TextAreaContext = createContext<TextAreaContextValue | null>(null);

/** Changes with every letter: keep heavy elements away from it. */
export const useTextAreaContext = createContextHook(
  TextAreaContext,
  "useTextAreaContext must be used inside a TextArea.Container",
);
