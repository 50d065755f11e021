/*
 * Feeds touches on the list's frame into the pull tracker. The caller must attach `frameRef` to
 * the frame, because the listeners are added in an effect after mounting and none are added if the
 * ref is empty.
 */
import { useEffect, useRef } from "react";
import type { View } from "react-native";
import type { Pull } from "./createPull";

/** Uses touch events, since browsers cancel pointer events when scrolling starts. */
export function usePullGesture(pull: Pull) {
  const frameRef = useRef<View>(null);
  useEffect(() => {
    const frame = frameRef.current as unknown as HTMLElement | null;
    if (!frame) return;
    const getPosition = ({ touches }: TouchEvent) => touches[0]?.clientY ?? 0;
    const listeners = {
      touchstart: (event: TouchEvent) => pull.begin(getPosition(event)),
      // Keeps the browser from scrolling while the list is pulled.
      touchmove(event: TouchEvent) {
        // The move is tracked first; the browser's scrolling is only stopped if the list is really
        // pulled.
        if (pull.move(getPosition(event)) && event.cancelable) event.preventDefault();
      },
      touchend: () => pull.end(true),
      touchcancel: () => pull.end(false),
    };
    const entries = Object.entries(listeners) as [keyof typeof listeners, (event: TouchEvent) => void][];
    // `preventDefault` has no effect in a passive listener, so `passive` is turned off explicitly.
    for (const [name, listener] of entries) frame.addEventListener(name, listener, { passive: false });
    return () => {
      for (const [name, listener] of entries) frame.removeEventListener(name, listener);
    };
  }, [pull]);
  return { frameRef, renderScrollComponent: undefined };
}
