import { type RefObject, useEffect, useState } from "react";
import type { TextInput, View } from "react-native";

/**
 * A computer shows no keyboard: there the focus tells that somebody writes. With a box around the field, they still
 * do while they go on to its buttons.
 */
export function useIsTyping(inputRef: RefObject<TextInput | null>, boxRef?: RefObject<View | null>) {
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    const field = inputRef.current as unknown as HTMLElement | null;
    const box = (boxRef?.current as unknown as HTMLElement | null) ?? field;
    const begin = ({ target }: FocusEvent) => target === field && setIsTyping(true);
    const end = ({ relatedTarget }: FocusEvent) => {
      // Who looks into another window finds the focus where it was.
      const next = (relatedTarget as Node | null) ?? document.activeElement;
      if (!box?.contains(next)) setIsTyping(false);
    };
    setIsTyping(document.activeElement === field);
    box?.addEventListener("focusin", begin);
    box?.addEventListener("focusout", end);
    return () => {
      box?.removeEventListener("focusin", begin);
      box?.removeEventListener("focusout", end);
    };
  }, [inputRef, boxRef]);
  return isTyping;
}
