/*
 * Leaves the focus alone on native platforms, whatever the text does.
 */
import type { RefObject } from "react";
import type { TextInput } from "react-native";

export const useFieldAfterKeys = (_inputRef: RefObject<TextInput | null>, _text: string) => {};
