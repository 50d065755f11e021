/*
 * Counts as typing whenever the keyboard store reports a visible keyboard.
 */
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

export const useIsTyping = () => useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
