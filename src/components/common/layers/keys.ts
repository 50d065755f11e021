import { type RefObject, use, useEffect, useEffectEvent } from "react";
import { Platform, type View } from "react-native";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { LayerContext } from "./LayerContext";
import { getTopLayer } from "./layersStore";

// Keys in browsers. Native platforms handle them themselves.
const isWeb = Platform.OS === "web";

const ARROW_STEPS: Record<string, 1 | -1> = { ArrowLeft: -1, ArrowRight: 1 };

/** Turns the pages of a layer or screen while nothing covers it. */
export function useArrowKeys(turn: (step: 1 | -1) => void) {
  const id = use(LayerContext)?.id;
  const isInFront = useIsScreenFocused();
  const handle = useEffectEvent((event: KeyboardEvent) => {
    const step = ARROW_STEPS[event.key];
    if (!step || !isInFront || getTopLayer()?.id !== id) return;
    event.preventDefault();
    turn(step);
  });
  useEffect(() => {
    if (!isWeb) return;
    const listen = (event: KeyboardEvent) => handle(event);
    window.addEventListener("keydown", listen);
    return () => window.removeEventListener("keydown", listen);
  }, []);
}

/** Ignores Escape that a layer has handled, or that ends the composition of a syllable. */
export function useEscapeKey(onPress: () => void) {
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === "Escape" && !event.isComposing && !event.defaultPrevented) onPress();
  });
  useEffect(() => {
    if (!isWeb) return;
    const onKeyDown = (event: KeyboardEvent) => press(event);
    // Captured, since text fields stop the propagation of their keys.
    document.addEventListener("keydown", onKeyDown, { capture: true });
    return () => document.removeEventListener("keydown", onKeyDown, { capture: true });
  }, []);
}

const ROWS = '[tabindex="0"]:not([aria-disabled="true"])';
const SELECTED = ':is([aria-checked="true"], [aria-selected="true"])';

const getNextRow = (key: string, current: number, count: number) => {
  if (key === "ArrowDown") return (current + 1) % count;
  if (key === "ArrowUp") return (Math.max(current, 0) - 1 + count) % count;
  if (key === "Home") return 0;
  return key === "End" ? count - 1 : undefined;
};

/** Moves the focus between the rows of a menu with the arrow keys, Home and End. */
export function useMenuKeys(menu: RefObject<View | null>, isOpen: boolean) {
  useEffect(() => {
    const root = menu.current as HTMLElement | null;
    if (!isWeb || !isOpen || !root) return;
    const onKeyDown = (event: KeyboardEvent) => {
      // The key that opened the menu can still be held down.
      if (event.repeat && event.key === "Enter") event.stopPropagation();
      const rows = [...root.querySelectorAll<HTMLElement>(ROWS)];
      const next = getNextRow(event.key, rows.indexOf(document.activeElement as HTMLElement), rows.length);
      if (next === undefined || !rows.length || event.target instanceof HTMLInputElement) return;
      event.preventDefault();
      rows[next]?.focus();
    };
    root.addEventListener("keydown", onKeyDown);
    return () => root.removeEventListener("keydown", onKeyDown);
  }, [menu, isOpen]);
}

/** Focuses the selected row of a menu that has opened, or the first. */
export function useMenuFocus(menu: RefObject<View | null>, isOpen: boolean) {
  useEffect(() => {
    const root = menu.current as HTMLElement | null;
    if (!isWeb || !isOpen || !root) return;
    const selected = root.querySelector<HTMLElement>(`${SELECTED}${ROWS}`);
    (selected ?? root.querySelector<HTMLElement>(ROWS))?.focus({ preventScroll: !selected });
  }, [menu, isOpen]);
}
