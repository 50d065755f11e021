/*
 * Decides on the web whether a touch may scroll the sheet's content or is left to the sheet's
 * drag. A press stores its start point and the scroll offset under it; later touch moves compare
 * against both, and the content gesture reads the same shared offset.
 */
import { type RefObject, useEffect } from "react";
import type { View } from "react-native";
import type { SheetMotion } from "@/components/common/sheets/core/createSheetMotion";

const SCROLLING = ["auto", "scroll"];

/**
 * Walks up to the nearest element that overflows and may scroll vertically; `root` itself is not
 * considered.
 */
function findScroller(from: Element, root: Element) {
  for (let element: Element | null = from; element && element !== root; element = element.parentElement) {
    const canScroll = element.scrollHeight > element.clientHeight;
    if (canScroll && SCROLLING.includes(getComputedStyle(element).overflowY)) return element;
  }
  return undefined;
}

const isText = (element: Element) =>
  element.matches("input, textarea") || getComputedStyle(element).userSelect === "text";

/**
 * Once a browser scrolls, it cancels the pointer. So this reads the scroll offset on touch start and blocks
 * scrolling while the sheet is dragged.
 */
export function useContentTouches(content: RefObject<View | null>, { scrollOffset, limits }: SheetMotion) {
  useEffect(() => {
    const root = content.current as unknown as HTMLElement | null;
    if (!root) return;
    let from = { x: 0, y: 0 };

    const onPointerDown = ({ target, pointerType, clientX, clientY }: PointerEvent) => {
      from = { x: clientX, y: clientY };
      const element = target as Element;
      // An infinite offset never counts as scrolled to the top, so dragging down with the mouse
      // selects text instead of moving the sheet.
      const isSelecting = pointerType === "mouse" && isText(element);
      scrollOffset.set(
        isSelecting ? Number.POSITIVE_INFINITY : (findScroller(element, root)?.scrollTop ?? 0),
      );
    };
    const onTouchMove = (event: TouchEvent) => {
      const touch = event.touches[0];
      if (!touch || !event.cancelable) return;
      const dy = touch.clientY - from.y;
      if (Math.abs(touch.clientX - from.x) > Math.abs(dy)) return;
      // Moving down 12 at offset 0 blocks scrolling; at offset 40 the list scrolls.
      if (dy > 0 ? scrollOffset.get() <= 0 : limits.get().canExpand) event.preventDefault();
    };
    root.addEventListener("pointerdown", onPointerDown, { capture: true });
    // Must not be passive, or `preventDefault` would be ignored.
    root.addEventListener("touchmove", onTouchMove, { passive: false });
    return () => {
      root.removeEventListener("pointerdown", onPointerDown, { capture: true });
      root.removeEventListener("touchmove", onTouchMove);
    };
  }, [content, scrollOffset, limits]);
}
