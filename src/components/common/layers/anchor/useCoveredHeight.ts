import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

/** How much of the window's lower end a panel must leave to the keyboard, which stays open beneath it. */
export const useCoveredHeight = () =>
  useKeyboardStore(({ keyboardHeight, keyboardVisible }) => (keyboardVisible ? keyboardHeight : 0));
