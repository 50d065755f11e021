import { useEffect, useEffectEvent, useRef } from "react";
import { announce, prepareAnnouncements } from "@/platform/announce";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** More than these never come at once. */
const RECENT = 10;

type Options<Item> = {
  /** Oldest first. */
  data: Item[];
  keyExtractor: (item: Item) => string;
  /** Nothing for what the reader has said, and for what is still being written. */
  getSpoken?: (item: Item) => string | undefined;
};

/** Reads out what is new at a talk's end. */
export function useAnnounceMessages<Item>({ data, keyExtractor, getSpoken }: Options<Item>) {
  const isInFront = useIsScreenFocused();
  const known = useRef<Map<string, string>>(undefined);
  const isSpoken = getSpoken !== undefined;

  useEffect(() => {
    if (isSpoken) prepareAnnouncements();
  }, [isSpoken]);

  const tellNews = useEffectEvent(() => {
    const texts = data.slice(-RECENT).flatMap((item) => {
      const text = getSpoken?.(item);
      return text ? [[keyExtractor(item), text] as const] : [];
    });
    const before = known.current;
    known.current = new Map(texts);
    if (!before || !isInFront) return;
    const lastKnown = texts.findLastIndex(([key, text]) => before.get(key) === text);
    // Where nothing is known any more, the talk is another one or has just begun.
    const news = lastKnown < 0 ? texts.slice(-1) : texts.slice(lastKnown + 1);
    for (const [, text] of news) announce(text);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only new messages are news
  useEffect(() => tellNews(), [data]);
}
