import { type RefObject, useEffect, useRef } from "react";
import type { TextInput } from "react-native";

/**
 * Keyboard users: focuses the field after sending, since the send button is disabled or has another function
 * then.
 */
export function useFieldAfterKeys(inputRef: RefObject<TextInput | null>, text: string) {
  const isByKey = useRef(false);
  useEffect(() => {
    const note = ({ type }: Event) => {
      isByKey.current = type === "keydown";
    };
    const types = ["keydown", "pointerdown"];
    for (const type of types) document.addEventListener(type, note, true);
    return () => {
      for (const type of types) document.removeEventListener(type, note, true);
    };
  }, []);

  const hadText = useRef(false);
  useEffect(() => {
    if (hadText.current && text === "" && isByKey.current) inputRef.current?.focus();
    hadText.current = text !== "";
  }, [inputRef, text]);
}
