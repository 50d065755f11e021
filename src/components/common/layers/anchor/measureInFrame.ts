import { createRef } from "react";
import type { View } from "react-native";
import type { Rect } from "./records";

/** The layer host's own view: where the app's window begins. */
export const frameView = createRef<View>();

/** The rectangle of a view in the app's own window, also where the system's window begins elsewhere. */
export function measureInFrame(view: View, onMeasured: (rect: Rect) => void) {
  view.measureInWindow((x, y, width, height) => {
    if (!frameView.current) return onMeasured({ x, y, width, height });
    frameView.current.measureInWindow((left, top) => onMeasured({ x: x - left, y: y - top, width, height }));
  });
}
