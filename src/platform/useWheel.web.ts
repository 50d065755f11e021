import { type RefObject, useEffect, useEffectEvent } from "react";
import type { Turn } from "./useWheel";

const LINE_HEIGHT = 16;

/** A mouse's wheel, and two fingers on a trackpad. The page itself stays as it is. */
export function useWheel(ref: RefObject<unknown>, onTurn: (turn: Turn) => void) {
  const report = useEffectEvent(onTurn);
  useEffect(() => {
    const element = ref.current as HTMLElement | null;
    const listener = (event: WheelEvent) => {
      event.preventDefault();
      const delta = event.deltaMode === WheelEvent.DOM_DELTA_LINE ? event.deltaY * LINE_HEIGHT : event.deltaY;
      report({ x: event.clientX, y: event.clientY, delta });
    };
    element?.addEventListener("wheel", listener, { passive: false });
    return () => element?.removeEventListener("wheel", listener);
  }, [ref]);
}
