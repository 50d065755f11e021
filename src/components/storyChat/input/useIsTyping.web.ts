/*
 * Reports whether the chat's input element has the focus, by comparing it with the document's
 * active element on each of its focus and blur events.
 */
import { useEffect, useState } from "react";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";

/** A computer shows no keyboard: there the focus tells that somebody writes. */
export function useIsTyping() {
  const { inputRef } = useEpisodeChatAction();
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    const field = inputRef.current as unknown as HTMLElement | null;
    const update = () => setIsTyping(document.activeElement === field);
    // The field may have been focused before the listeners were added, so the state is read once
    // at the start.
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
