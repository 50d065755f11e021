/*
 * Keeps the keyboard's last height and whether it's open, fed by one platform listener. The height
 * survives a restart, so a layout can use it before the keyboard has opened.
 */
import { useEffect } from "react";
import { create } from "zustand";
import { watchKeyboard } from "@/platform/keyboard";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type KeyboardState = {
  /** Also after the keyboard has closed. */
  keyboardHeight: number;
  keyboardVisible: boolean;
  setKeyboardHeight: (height: number) => void;
  setKeyboardVisible: (visible: boolean) => void;
};

export const useKeyboardStore = create<KeyboardState>()(
  typedPersist(
    (set) => ({
      keyboardHeight: 250,
      keyboardVisible: false,
      setKeyboardHeight: (keyboardHeight) => set({ keyboardHeight }),
      setKeyboardVisible: (keyboardVisible) => set({ keyboardVisible }),
    }),
    // Only the height is persisted: no keyboard is open after a restart.
    { name: STORAGE_KEY.KEYBOARD, partialize: ({ keyboardHeight }) => ({ keyboardHeight }) },
  ),
);

/** Mounted once, in the app's root. */
export function useSetInitializeKeyboardListeners() {
  useEffect(
    () =>
      watchKeyboard(({ isVisible, height }) => {
        // Read at event time, since the effect doesn't run again for new values.
        const { keyboardHeight, setKeyboardHeight, setKeyboardVisible } = useKeyboardStore.getState();
        // Skips closing events, and changes under 1: 250 to 250.4 isn't stored, 250 to 291 is.
        if (isVisible && Math.abs(keyboardHeight - height) >= 1) setKeyboardHeight(height);
        // Set after the height, so whoever sees the keyboard open finds the new height.
        setKeyboardVisible(isVisible);
      }),
    [],
  );
}
