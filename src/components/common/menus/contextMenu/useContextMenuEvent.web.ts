/*
 * Opens the app's menu on a browser's contextmenu event within the given view, at the event's
 * window position.
 */
import { type RefObject, useEffect, useEffectEvent } from "react";
import type { View } from "react-native";
import type { Point } from "@/components/common/layers/anchor/records";

/** Handles the right mouse button and the menu key. */
export function useContextMenuEvent(view: RefObject<View | null>, open: (point: Point) => boolean) {
  // The effect depends on `view` alone, so the listener isn't replaced when `open` changes.
  const onOpen = useEffectEvent(open);
  useEffect(() => {
    const root = view.current as HTMLElement | null;
    const onContextMenu = (event: MouseEvent) => {
      // A refused `open` leaves the browser's own menu available.
      if (onOpen({ x: event.clientX, y: event.clientY })) event.preventDefault();
    };
    root?.addEventListener("contextmenu", onContextMenu);
    return () => root?.removeEventListener("contextmenu", onContextMenu);
  }, [view]);
}
