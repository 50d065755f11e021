import { type RefObject, useEffect, useRef } from "react";
import type { TextInput } from "react-native";

/**
 * Leads whoever has sent a text by key back into the field: the button that they stood on is off now, or means
 * something else, such as to order the next answer.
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
