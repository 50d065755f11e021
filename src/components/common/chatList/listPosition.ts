import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import { type SharedValue, useSharedValue } from "react-native-reanimated";

/** Where the reader stands in a list, for what moves with it. */
export type ChatListMetrics = {
  /** Measured from the list's top. */
  offset: SharedValue<number>;
  contentHeight: SharedValue<number>;
  /** 0 until the list is laid out. */
  layoutHeight: SharedValue<number>;
};

export const useChatListMetrics = (): ChatListMetrics => ({
  offset: useSharedValue(0),
  contentHeight: useSharedValue(0),
  layoutHeight: useSharedValue(0),
});

const PARTS = ["headerSize", "totalSize", "footerSize"] as const;

/** Tells the height of a list's content whenever it changes; the list's own event for it is missing in browsers. */
export function useContentHeight(
  listRef: RefObject<LegendListRef | null>,
  onChange: (height: number) => void,
) {
  const tell = useEffectEvent(() => {
    const state = listRef.current?.getState();
    if (state) onChange(state.contentLength);
  });
  useEffect(() => {
    tell();
    const state = listRef.current?.getState();
    const endings = PARTS.map((part) => state?.listen(part, () => tell()));
    return () => {
      for (const end of endings) end?.();
    };
  }, [listRef]);
}

/** Offsets are rounded. */
const TOLERANCE = 2;

/** Rows that were never drawn may be higher than was guessed: then the way goes on at its end. */
export async function scrollToNewest(list: LegendListRef | null) {
  await list?.scrollToEnd({ animated: true });
  if (list && list.getState().distanceFromEnd > TOLERANCE) await list.scrollToEnd({ animated: false });
}

/** By then the rows of a list that can be read have their true heights. */
const SETTLE_MS = 1500;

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
