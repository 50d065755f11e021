import { type RefObject, useEffect } from "react";
import type { View } from "react-native";

const CHOSEN = ':is([aria-checked="true"], [aria-selected="true"])';
const ROWS = '[tabindex="0"]:not([aria-disabled="true"])';

const getNext = (key: string, current: number, count: number) => {
  if (key === "ArrowDown") return (current + 1) % count;
  if (key === "ArrowUp") return (Math.max(current, 0) - 1 + count) % count;
  if (key === "Home") return 0;
  return key === "End" ? count - 1 : undefined;
};

/** The chosen or first row gets the focus; the arrow keys, Home and End move it. */
export function usePanelKeys(panel: RefObject<View | null>, isShown: boolean) {
  useEffect(() => {
    const root = panel.current as HTMLElement | null;
    if (!isShown || !root) return;
    const getRows = () => [...root.querySelectorAll<HTMLElement>(ROWS)];
    const chosen = root.querySelector<HTMLElement>(`${CHOSEN}${ROWS}`);
    (chosen ?? getRows()[0])?.focus({ preventScroll: !chosen });

    const onKeyDown = (event: KeyboardEvent) => {
      // The key that opened the panel may still be held: it presses no row.
      if (event.repeat && event.key === "Enter") event.stopPropagation();
      const rows = getRows();
      const next = getNext(event.key, rows.indexOf(document.activeElement as HTMLElement), rows.length);
      if (next === undefined || !rows.length || event.target instanceof HTMLInputElement) return;
      event.preventDefault();
      rows[next]?.focus();
    };
    root.addEventListener("keydown", onKeyDown);
    return () => root.removeEventListener("keydown", onKeyDown);
  }, [panel, isShown]);
}
