/*
 * Keeps the keyboard focus on a carousel's visible page in the browser. A layout effect makes the
 * other pages inert whenever the page or the count changes, while listeners on the frame turn
 * arrow keys into `onStep` calls and track the focus. The owner moves `current`, which brings the
 * layout effect round again.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from "react";
import { isUsingKeyboard } from "@/platform/isUsingKeyboard";
import type { CarouselFocus } from "./useCarouselFocus";

const STEPS: Record<string, 1 | -1> = { ArrowLeft: -1, ArrowRight: 1 };

/**
 * Makes only the visible page focusable and turns pages with the arrow keys. Returns whether a keyboard user
 * has the focus inside.
 */
export function useCarouselFocus({ frame, current, count, onStep }: CarouselFocus): boolean {
  const [hasFocus, setHasFocus] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when pages are added
  useLayoutEffect(() => {
    // The frame must be mounted, with the pages as its direct children.
    const element = frame.current as unknown as HTMLElement;
    // Read before the loop, because a page that turns inert can lose its focus.
    const wasInside = element.contains(document.activeElement);
    for (const [index, page] of [...element.children].entries())
      (page as HTMLElement).inert = index !== current;
    // With no such page or no focusable element in it, the focus is not moved.
    const target = element.children[current]?.querySelector<HTMLElement>("[tabindex='0']");
    // Without `preventScroll` the browser would scroll to the element by itself.
    if (wasInside) target?.focus({ preventScroll: true });
  }, [frame, current, count]);

  const step = useEffectEvent(onStep);
  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const press = (event: KeyboardEvent) => {
      const way = STEPS[event.key];
      if (!way) return;
      event.preventDefault();
      // Not bounded here: ArrowLeft on page 0 still sends -1, so `onStep` must handle the ends.
      step(way);
    };
    const enter = () => setHasFocus(isUsingKeyboard());
    // When the focus moves between two elements inside, `focusout` comes first and `focusin` then
    // sets the state again.
    const leave = () => setHasFocus(false);
    element.addEventListener("keydown", press);
    element.addEventListener("focusin", enter);
    element.addEventListener("focusout", leave);
    return () => {
      element.removeEventListener("keydown", press);
      element.removeEventListener("focusin", enter);
      element.removeEventListener("focusout", leave);
    };
  }, [frame]);

  return hasFocus;
}
