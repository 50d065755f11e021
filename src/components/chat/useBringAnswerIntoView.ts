import { useEffect, useEffectEvent, useRef } from "react";

/** By then the list has taken in the turn's place. */
const SETTLE_MS = 250;

type Message = { _id?: string; streamingId?: string };

type Options = {
  newestMessage: Message | undefined;
  /** An answer is on its way that this window has asked for. */
  isAskedFor: boolean;
  bring: () => void;
};

/**
 * The reader's message and the answer that begins come into view wherever the reader is: they have just asked for it.
 * After a stalled line both may come at once, with the answer's last word.
 */
export function useBringAnswerIntoView({ newestMessage, isAskedFor, bring }: Options) {
  const newestKey = newestMessage?.streamingId ?? newestMessage?._id;
  const wasAskedFor = useRef(false);
  const seen = useRef(new Set<string>());
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const scroll = useEffectEvent(bring);
  useEffect(() => {
    const isWanted = isAskedFor || wasAskedFor.current;
    wasAskedFor.current = isAskedFor;
    if (!newestKey || seen.current.has(newestKey)) return;
    seen.current.add(newestKey);
    if (!isWanted) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scroll(), SETTLE_MS);
  }, [newestKey, isAskedFor]);
  useEffect(() => () => clearTimeout(timer.current), []);
}
