import { useEffect } from "react";
import { create } from "zustand";
import { watchKeyboard } from "@/platform/keyboard/watchKeyboard";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type KeyboardState = {
  /** How much of the window the keyboard covered when it was last shown. */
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
    // No keyboard outlives the app: footers would float above it at the next start.
    { name: STORAGE_KEY.KEYBOARD, partialize: ({ keyboardHeight }) => ({ keyboardHeight }) },
  ),
);

/** Keeps the keyboard's record current; mounted once for the whole app. */
export function useSetInitializeKeyboardListeners() {
  useEffect(
    () =>
      watchKeyboard(({ isVisible, height }) => {
        const { keyboardHeight, setKeyboardHeight, setKeyboardVisible } = useKeyboardStore.getState();
        if (isVisible && Math.abs(keyboardHeight - height) >= 1) setKeyboardHeight(height);
        setKeyboardVisible(isVisible);
      }),
    [],
  );
}
