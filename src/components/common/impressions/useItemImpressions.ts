import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { uuid } from "@/lib/uuid";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

type ListToken<Item> = { key: string; item: Item; index?: number | null; isViewable: boolean };

const DWELL_MS = 1000;

/** Reports items that stay in view for a second. */
export function createDwellTracker<Item>(onSeen: (token: ListToken<Item>) => void) {
  const inView = new Map<string, { token: ListToken<Item>; timer?: ReturnType<typeof setTimeout> }>();
  let isActive = false;

  const start = (key: string) => {
    const entry = inView.get(key);
    if (entry) entry.timer = setTimeout(() => onSeen(entry.token), DWELL_MS);
  };
  const stop = (key: string) => clearTimeout(inView.get(key)?.timer);

  return {
    handleChanges(tokens: ListToken<Item>[]) {
      for (const token of tokens) {
        stop(token.key);
        inView.delete(token.key);
        if (!token.isViewable) continue;
        inView.set(token.key, { token });
        if (isActive) start(token.key);
      }
    },
    /** Reactivating reports the visible items again. */
    setActive(next: boolean) {
      if (next === isActive) return;
      isActive = next;
      for (const key of inView.keys()) (next ? start : stop)(key);
    },
  };
}

export type ItemImpressionProps<Item> = {
  /** False while another tab or section covers the list. */
  trackingEnable?: boolean;
  /** Called each time an item has been in view for a second. */
  onItemImpression?: (impression: { item: Item; index: number; impId: string }) => void;
};

const SEEN = { itemVisiblePercentThreshold: 50 };

/**
 * Uses the list's own viewability events, so scrolling needs no measuring. The result must not change later.
 */
export function useItemImpressions<Item>({
  trackingEnable = true,
  onItemImpression,
}: ItemImpressionProps<Item>) {
  const isActive = useIsScreenFocused() && trackingEnable;
  const report = useRef(onItemImpression);
  useLayoutEffect(() => {
    report.current = onItemImpression;
  });
  const [tracker] = useState(() =>
    createDwellTracker<Item>(({ item, index }) =>
      report.current?.({ item, index: index ?? 0, impId: uuid() }),
    ),
  );
  useEffect(() => {
    tracker.setActive(isActive);
    return () => tracker.setActive(false);
  }, [tracker, isActive]);
  const [pair] = useState(() => ({
    viewabilityConfig: SEEN,
    onViewableItemsChanged: ({ changed }: { changed: ListToken<Item>[] }) => tracker.handleChanges(changed),
  }));
  return pair;
}
