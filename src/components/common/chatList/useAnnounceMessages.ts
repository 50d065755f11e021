import { useEffect, useEffectEvent, useRef } from "react";
import { announce, prepareAnnouncements } from "@/platform/announce";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** Maximum number of messages that arrive together. */
const RECENT = 10;

type Options<Item> = {
  data: Item[];
  keyExtractor: (item: Item) => string;
  /** Returns undefined for the user's own messages and for streaming ones. */
  getAnnouncement?: (item: Item) => string | undefined;
};

/** Announces new messages to screen readers. */
export function useAnnounceMessages<Item>({ data, keyExtractor, getAnnouncement }: Options<Item>) {
  const isInFront = useIsScreenFocused();
  const known = useRef<Map<string, string>>(undefined);
  const isSpoken = getAnnouncement !== undefined;

  useEffect(() => {
    if (isSpoken) prepareAnnouncements();
  }, [isSpoken]);

  const announceNewMessages = useEffectEvent(() => {
    const texts = data.slice(-RECENT).flatMap((item) => {
      const text = getAnnouncement?.(item);
      return text ? [[keyExtractor(item), text] as const] : [];
    });
    const before = known.current;
    known.current = new Map(texts);
    if (!before || !isInFront) return;
    const lastKnown = texts.findLastIndex(([key, text]) => before.get(key) === text);
    // Without a known message this is another chat, or a new one.
    const news = lastKnown < 0 ? texts.slice(-1) : texts.slice(lastKnown + 1);
    for (const [, text] of news) announce(text);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for new messages only
  useEffect(() => announceNewMessages(), [data]);
}
