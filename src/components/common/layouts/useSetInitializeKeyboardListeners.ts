/*
 * Passes the platform's keyboard events on to the keyboard store.
 */
import { useEffect } from "react";
import { watchKeyboard } from "@/platform/keyboard/watchKeyboard";
import { useKeyboardStore } from "./useKeyboardStore";

/** Keeps the keyboard's record current; mounted once for the whole app. */
export function useSetInitializeKeyboardListeners() {
  useEffect(
    () =>
      watchKeyboard(({ isVisible, height }) => {
        const { keyboardHeight, setKeyboardHeight, setKeyboardVisible } = useKeyboardStore.getState();
        // A closing keyboard leaves the stored height alone, and so does a change under 1, such as
        // 291 to 291.5.
        if (isVisible && Math.abs(keyboardHeight - height) >= 1) setKeyboardHeight(height);
        setKeyboardVisible(isVisible);
      }),
    [],
  );
}
