import { createContext } from "react";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
import { createContextHook } from "@/lib/createContextHook";

/** Between container and field: the field owns its caret, and moves it only when told so. */
export type TextAreaCaret = {
  order?: TextSelection;
  onOrderDone: () => void;
  onMove: (selection: TextSelection) => void;
};

export const TextAreaCaretContext = createContext<TextAreaCaret | null>(null);
export const useTextAreaCaret = createContextHook(
  TextAreaCaretContext,
  "TextArea.Input must stand inside a TextArea.Container",
);
