import { type RefObject, useEffect, useState } from "react";
import type { TextInput, View } from "react-native";

/**
 * Whether the field has the focus, since a computer shows no keyboard. With `boxRef`, also while the focus is
 * on the box's buttons.
 */
export function useIsTyping(inputRef: RefObject<TextInput | null>, boxRef?: RefObject<View | null>) {
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    const field = inputRef.current as unknown as HTMLElement | null;
    const box = (boxRef?.current as unknown as HTMLElement | null) ?? field;
    const begin = ({ target }: FocusEvent) => target === field && setIsTyping(true);
    const end = ({ relatedTarget }: FocusEvent) => {
      // Switching to another window keeps the active element.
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
