import { useEffect, useEffectEvent } from "react";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import type { ChatMessage } from "@/features/storyChat/records";

const { LOADING, STREAMING } = EpisodeChatStreamingStatus;
/** By then the list has taken in the turn's place. */
const SETTLE_MS = 250;

/** The reader's message and the answer that begins come into view wherever the reader is: they have just asked for it. */
export function useBringAnswerIntoView(newestMessage: ChatMessage | undefined, scrollToBottom: () => void) {
  const { streamingStatus } = useEpisodeChatSocketState();
  const isWriting = streamingStatus === LOADING || streamingStatus === STREAMING;
  const isNew = newestMessage?.hasStreamed || newestMessage?.role === "user";
  const newId = isWriting && isNew ? newestMessage._id : undefined;
  const scroll = useEffectEvent(scrollToBottom);
  useEffect(() => {
    if (!newId) return;
    const timer = setTimeout(() => scroll(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [newId]);
}
