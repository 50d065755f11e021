import { useInsertionEffect, useLayoutEffect, useRef } from "react";
import { giveFocus, giveFocusBack, lastFocused, watchFocus } from "./focusPlaces.web";

const getRoot = (id: number) => document.querySelector<HTMLElement>(`[data-layer="${id}"]`);

/** The top layer gets the focus, where it was last in it. */
export function useLayerFocus(topId: number) {
  const isReturning = useRef(false);

  // Earlier than any effect of a screen, which may take the focus at once.
  useInsertionEffect(watchFocus, []);

  useLayoutEffect(() => {
    const wasCovered = isReturning.current;
    isReturning.current = topId > 0;
    const root = getRoot(topId);
    const { activeElement } = document;
    if (!root || (activeElement !== root && root.contains(activeElement))) return;
    const earlier = lastFocused.get(topId);
    const first = topId
      ? root.querySelector<HTMLElement>('[role="dialog"],[role="menu"]')
      : wasCovered && root;
    if (!(earlier && giveFocusBack(earlier)) && first) giveFocus(first);
    for (const id of lastFocused.keys()) if (id > topId && !getRoot(id)) lastFocused.delete(id);
  }, [topId]);
}
