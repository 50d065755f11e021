import type { View } from "react-native";

export type ContentBox = { x: number; y: number; width: number; height: number };
/** A scroll view or a list. */
export type Scroller = { getNativeScrollRef?: () => unknown };

/** Measures a view relative to the scroller's content. Doesn't call `onMeasure` for unmounted views. */
export function measureInScroller(view: View, scroller: Scroller, onMeasure: (box: ContentBox) => void) {
  const host = (scroller.getNativeScrollRef?.() ?? scroller) as View;
  try {
    view.measureLayout(host, (x, y, width, height) => onMeasure({ x, y, width, height }));
  } catch {
    // The view was unmounted.
  }
}
