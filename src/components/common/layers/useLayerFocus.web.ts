import { useInsertionEffect, useLayoutEffect, useRef } from "react";
import { giveFocus, giveFocusBack, watchFocus } from "./focusPlaces.web";

const getRoot = (id: number) => document.querySelector<HTMLElement>(`[data-layer="${id}"]`);

/** Each layer remembers what had the focus in it; the top layer gets it back. 0 stands for the screens. */
export function useLayerFocus(topId: number) {
  const last = useRef(new Map<number, HTMLElement>());
  const isReturning = useRef(false);

  // Earlier than any effect of a screen, which may take the focus at once.
  useInsertionEffect(() => {
    const remember = ({ target }: FocusEvent) => {
      const element = target as HTMLElement;
      const root = element.closest<HTMLElement>("[data-layer]");
      if (root) last.current.set(Number(root.dataset.layer), element);
    };
    document.addEventListener("focusin", remember);
    const stopWatching = watchFocus();
    return () => {
      document.removeEventListener("focusin", remember);
      stopWatching();
    };
  }, []);

  useLayoutEffect(() => {
    const wasCovered = isReturning.current;
    isReturning.current = topId > 0;
    const root = getRoot(topId);
    const { activeElement } = document;
    if (!root || (activeElement !== root && root.contains(activeElement))) return;
    const earlier = last.current.get(topId);
    const first = topId
      ? root.querySelector<HTMLElement>('[role="dialog"],[role="menu"]')
      : wasCovered && root;
    if (!(earlier && giveFocusBack(earlier)) && first) giveFocus(first);
    for (const id of last.current.keys()) if (id > topId && !getRoot(id)) last.current.delete(id);
  }, [topId]);
}
