import { createRef } from "react";
import type { View } from "react-native";
import type { Rect } from "./records";

/** The layer host's view, which defines the origin. */
export const frameView = createRef<View>();

/** Measures a view relative to the layer host. */
export function measureInFrame(view: View, onMeasured: (rect: Rect) => void) {
  view.measureInWindow((x, y, width, height) => {
    if (!frameView.current) return onMeasured({ x, y, width, height });
    frameView.current.measureInWindow((left, top) => onMeasured({ x: x - left, y: y - top, width, height }));
  });
}
