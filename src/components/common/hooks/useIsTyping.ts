/*
 * Takes a visible on-screen keyboard as typing, whichever field raised it; both refs are ignored.
 */
import type { RefObject } from "react";
import type { TextInput, View } from "react-native";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

export const useIsTyping = (_inputRef: RefObject<TextInput | null>, _boxRef?: RefObject<View | null>) =>
  useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
