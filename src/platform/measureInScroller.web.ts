/*
 * Calculates the box from the positions of both elements on the screen and reports it before
 * returning.
 */
import type { View } from "react-native";
import type { ContentBox, Scroller } from "./measureInScroller";

/** React Native Web's `measureLayout` ignores the scroll position. */
export function measureInScroller(view: View, scroller: Scroller, onMeasure: (box: ContentBox) => void) {
  const host = (scroller.getNativeScrollRef?.() ?? scroller) as HTMLElement;
  const element = view as unknown as HTMLElement;
  if (!element.isConnected || !host.isConnected) return;
  const { left, top, width, height } = element.getBoundingClientRect();
  const frame = host.getBoundingClientRect();
  // A view at 50 in a scroller at 20 with a border of 1, scrolled by 300, has x = 50 - 20 - 1 +
  // 300 = 329.
  onMeasure({
    x: left - frame.left - host.clientLeft + host.scrollLeft,
    y: top - frame.top - host.clientTop + host.scrollTop,
    width,
    height,
  });
}
