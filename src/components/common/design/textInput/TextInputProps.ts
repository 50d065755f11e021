import { createContext, type Ref } from "react";
import type { TextInputProps as PlatformProps, TextInput } from "react-native";

/** In UTF-16 code units. */
export type TextSelection = { start: number; end: number };

export type TextInputProps = PlatformProps & {
  ref?: Ref<TextInput>;
  /** Web only. */
  "aria-invalid"?: boolean;
};

/** Makes all text fields read-only while their form is saved. */
export const FieldsLocked = createContext(false);
