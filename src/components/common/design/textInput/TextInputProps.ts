import { createContext, type Ref } from "react";
import type { TextInputProps as PlatformProps, TextInput } from "react-native";

/** In UTF-16 code units of the text. */
export type TextSelection = { start: number; end: number };

export type TextInputProps = PlatformProps & {
  ref?: Ref<TextInput>;
  /** Tells screen readers in browsers that something is wrong with the text. */
  "aria-invalid"?: boolean;
};

/** While a form is saved nothing can be typed into it: it would be lost as the form closes. */
export const FieldsLocked = createContext(false);
