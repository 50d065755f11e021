import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { uuid } from "@/lib/uuid";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { createDwellTracker, type ListToken } from "./createDwellTracker";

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
