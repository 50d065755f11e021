import { type RefObject, useEffect } from "react";
import type { View } from "react-native";

export const ROWS = '[tabindex="0"]:not([aria-disabled="true"])';

const getNext = (key: string, current: number, count: number) => {
  if (key === "ArrowDown") return (current + 1) % count;
  if (key === "ArrowUp") return (Math.max(current, 0) - 1 + count) % count;
  if (key === "Home") return 0;
  return key === "End" ? count - 1 : undefined;
};

/** Moves the focus between the rows of a menu with the arrow keys, Home and End. */
export function useRowKeys(menu: RefObject<View | null>, isShown: boolean) {
  useEffect(() => {
    const root = menu.current as HTMLElement | null;
    if (!isShown || !root) return;
    const onKeyDown = (event: KeyboardEvent) => {
      // The key that opened the menu can still be held down.
      if (event.repeat && event.key === "Enter") event.stopPropagation();
      const rows = [...root.querySelectorAll<HTMLElement>(ROWS)];
      const next = getNext(event.key, rows.indexOf(document.activeElement as HTMLElement), rows.length);
      if (next === undefined || !rows.length || event.target instanceof HTMLInputElement) return;
      event.preventDefault();
      rows[next]?.focus();
    };
    root.addEventListener("keydown", onKeyDown);
    return () => root.removeEventListener("keydown", onKeyDown);
  }, [menu, isShown]);
}
