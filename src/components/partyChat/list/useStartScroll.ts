/*
 * Scrolls to the top of the newest row once the story has started. The flag in the socket state
 * triggers it, and the scroll clears that flag, so each start is used up by one scroll.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useEffectEvent } from "react";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";

const PAUSE_MS = 1000;
const ROOM_ABOVE = 44;

/** The story's first words come into view at their beginning. */
export function useStartScroll(listRef: RefObject<LegendListRef | null>) {
  const { hasStarted } = usePartyChatSocketState();
  const { setHasStarted } = usePartyChatSocketAction();
  const scroll = useEffectEvent(() => {
    // Cleared before the checks, so that an empty list uses up the start too.
    setHasStarted(false);
    // The list's data ends with the newest message: 12 rows give index 11. An empty list or a
    // missing ref gives -1, and nothing scrolls.
    const index = (listRef.current?.getState().data.length ?? 0) - 1;
    if (index < 0) return;
    void listRef.current?.scrollToIndex({ index, viewPosition: 0, viewOffset: ROOM_ABOVE, animated: true });
  });
  useEffect(() => {
    if (!hasStarted) return;
    // Still unset if the cleanup runs before the frame; clearTimeout accepts undefined.
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => scroll(), PAUSE_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [hasStarted]);
}
