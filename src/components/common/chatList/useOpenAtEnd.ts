import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useRef } from "react";

/** By then the rows of a list that was just opened have their true heights. */
const SETTLE_MS = 1500;
/** Offsets are rounded. */
const TOLERANCE = 2;

/** A list that opens at its end is kept there while its rows find their heights, unless the reader moves it. */
export function useOpenAtEnd(listRef: RefObject<LegendListRef | null>, isWanted: boolean) {
  const phase = useRef<"loading" | "settling" | "done">("loading");
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const finish = () => {
    if (phase.current === "settling") phase.current = "done";
  };
  function keepAtEnd() {
    const list = listRef.current;
    if (isWanted && phase.current === "settling" && list && list.getState().distanceFromEnd > TOLERANCE)
      void list.scrollToEnd({ animated: false });
  }
  return {
    /** The list has found its end. */
    checkLoaded: () => phase.current !== "loading",
    keepAtEnd,
    onLoaded() {
      if (phase.current !== "loading") return;
      phase.current = "settling";
      timer.current = setTimeout(finish, SETTLE_MS);
      keepAtEnd();
    },
    /** For the list's frame: a finger, a wheel, a mouse or a key. */
    moves: { onTouchStart: finish, onWheel: finish, onMouseDown: finish, onKeyDown: finish },
  };
}
