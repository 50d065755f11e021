import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

export const useIsTyping = (_inputRef: RefObject<TextInput | null>) =>
  useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
