import { useEffect, useEffectEvent } from "react";
import type { ChatMessage } from "@/features/storyChat/records";

/** By then the list has taken in the answer's place. */
const SETTLE_MS = 250;

/** An answer that begins comes into view wherever the reader is: they have just asked for it. */
export function useBringAnswerIntoView(newestMessage: ChatMessage | undefined, scrollToBottom: () => void) {
  const answerId = newestMessage?.hasStreamed ? newestMessage._id : undefined;
  const scroll = useEffectEvent(scrollToBottom);
  useEffect(() => {
    if (!answerId) return;
    const timer = setTimeout(() => scroll(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [answerId]);
}
