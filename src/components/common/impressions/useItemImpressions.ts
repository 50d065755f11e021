import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { uuid } from "@/lib/uuid";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

type ListToken<Item> = { key: string; item: Item; index?: number | null; isViewable: boolean };

const DWELL_MS = 1000;

/** Reports list items that stay in view for a second. Leaving starts the time anew. */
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
    /** While off nothing counts; back on, what is in view counts again. */
    setActive(next: boolean) {
      if (next === isActive) return;
      isActive = next;
      for (const key of inView.keys()) (next ? start : stop)(key);
    },
  };
}

export type ItemImpressionProps<Item> = {
  /** Whether the tab or section that holds the list is in front. */
  trackingEnable?: boolean;
  /** An item has been in view for a second. Told again when it comes back. */
  onItemImpression?: (impression: { item: Item; index: number; impId: string }) => void;
};

/** Half of an item must be in view. */
const SEEN = { itemVisiblePercentThreshold: 50 };

/**
 * Listens to what the list knows about its own rows anyway: nothing is measured while it scrolls. The result is for
 * the list's `viewabilityConfigCallbackPairs`, which may not change later.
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
