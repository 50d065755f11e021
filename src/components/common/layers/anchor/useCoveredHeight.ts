import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

/** The keyboard stays open below a panel. */
export const useCoveredHeight = () =>
  useKeyboardStore(({ keyboardHeight, keyboardVisible }) => (keyboardVisible ? keyboardHeight : 0));
