import { type RefObject, useEffect, useState } from "react";
import type { TextInput } from "react-native";

/** A computer shows no keyboard: there the focus tells that somebody writes. */
export function useIsTyping(inputRef: RefObject<TextInput | null>) {
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    const field = inputRef.current as unknown as HTMLElement | null;
    const update = () => setIsTyping(document.activeElement === field);
    update();
    field?.addEventListener("focus", update);
    field?.addEventListener("blur", update);
    return () => {
      field?.removeEventListener("focus", update);
      field?.removeEventListener("blur", update);
    };
  }, [inputRef]);
  return isTyping;
}
