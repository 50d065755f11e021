import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useRef, useState } from "react";

/** By then the rows of a list that can be read have their true heights. */
const SETTLE_MS = 1500;
/** Offsets are rounded. */
const TOLERANCE = 2;

type Options = {
  isWanted: boolean;
  /** Off while it is covered: whatever moves it then is no reader. */
  isReadable: boolean;
};

/** A list that opens at its end is kept there while its rows find their heights, unless the reader moves it. */
export function useOpenAtEnd(listRef: RefObject<LegendListRef | null>, { isWanted, isReadable }: Options) {
  const phase = useRef<"loading" | "settling" | "done">("loading");
  const [isLoaded, setIsLoaded] = useState(false);
  const finish = () => {
    if (phase.current === "settling") phase.current = "done";
  };
  useEffect(() => {
    if (!isLoaded || !isReadable) return;
    const timer = setTimeout(() => {
      phase.current = "done";
    }, SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isLoaded, isReadable]);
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
      setIsLoaded(true);
      keepAtEnd();
    },
    /** For the list's frame: a finger, a wheel, a mouse or a key. */
    moves: { onTouchStart: finish, onWheel: finish, onMouseDown: finish, onKeyDown: finish },
  };
}
