import { useEffect, useEffectEvent, useRef } from "react";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import type { ChatMessage } from "@/features/storyChat/records";

const { LOADING, STREAMING } = EpisodeChatStreamingStatus;
/** By then the list has taken in the turn's place. */
const SETTLE_MS = 250;

/**
 * The reader's message and the answer that begins come into view wherever the reader is: they have just asked for it.
 * After a stalled line both may come at once, with the answer's last word.
 */
export function useBringAnswerIntoView(newestMessage: ChatMessage | undefined, bring: () => void) {
  const { streamingStatus } = useEpisodeChatSocketState();
  const isWriting = streamingStatus === LOADING || streamingStatus === STREAMING;
  const newestKey = newestMessage?.streamingId ?? newestMessage?._id;
  const wasWriting = useRef(false);
  const seen = useRef(new Set<string>());
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const scroll = useEffectEvent(bring);
  useEffect(() => {
    const isAskedFor = isWriting || wasWriting.current;
    wasWriting.current = isWriting;
    if (!newestKey || seen.current.has(newestKey)) return;
    seen.current.add(newestKey);
    if (!isAskedFor) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scroll(), SETTLE_MS);
  }, [newestKey, isWriting]);
  useEffect(() => () => clearTimeout(timer.current), []);
}
