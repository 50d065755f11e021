import { type RefObject, useEffect } from "react";
import type { View } from "react-native";
import { ROWS, useRowKeys } from "./useRowKeys.web";

const CHOSEN = ':is([aria-checked="true"], [aria-selected="true"])';

/** Focuses the selected row, or the first. */
export function usePanelKeys(panel: RefObject<View | null>, isShown: boolean) {
  useRowKeys(panel, isShown);
  useEffect(() => {
    const root = panel.current as HTMLElement | null;
    if (!isShown || !root) return;
    const chosen = root.querySelector<HTMLElement>(`${CHOSEN}${ROWS}`);
    (chosen ?? root.querySelector<HTMLElement>(ROWS))?.focus({ preventScroll: !chosen });
  }, [panel, isShown]);
}
