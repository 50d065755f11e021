import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import { type SharedValue, useSharedValue } from "react-native-reanimated";

/** Shared with components that depend on the list's position. */
export type ChatListMetrics = {
  offset: SharedValue<number>;
  contentHeight: SharedValue<number>;
  /** 0 before the first layout. */
  layoutHeight: SharedValue<number>;
};

export const useChatListMetrics = (): ChatListMetrics => ({
  offset: useSharedValue(0),
  contentHeight: useSharedValue(0),
  layoutHeight: useSharedValue(0),
});

const PARTS = ["headerSize", "totalSize", "footerSize"] as const;

/** Replaces `onContentSizeChange`, which browsers don't support. */
export function useContentHeight(
  listRef: RefObject<LegendListRef | null>,
  onChange: (height: number) => void,
) {
  const report = useEffectEvent(() => {
    const state = listRef.current?.getState();
    if (state) onChange(state.contentLength);
  });
  useEffect(() => {
    report();
    const state = listRef.current?.getState();
    const unsubscribes = PARTS.map((part) => state?.listen(part, () => report()));
    return () => {
      for (const unsubscribe of unsubscribes) unsubscribe?.();
    };
  }, [listRef]);
}

/** Offsets are rounded. */
const TOLERANCE = 2;

/** Rows can be higher than estimated, so the list may have to scroll twice. */
export async function scrollToNewest(list: LegendListRef | null) {
  await list?.scrollToEnd({ animated: true });
  if (list && list.getState().distanceFromEnd > TOLERANCE) await list.scrollToEnd({ animated: false });
}

/** Until then, rows still change from their estimated to their real heights. */
const SETTLE_MS = 1500;

type Options = {
  isWanted: boolean;
  /** False while the list is hidden. */
  isVisible: boolean;
};

/** Keeps a list at its end while its rows are measured, until the user or a new message scrolls it. */
export function useOpenAtEnd(listRef: RefObject<LegendListRef | null>, { isWanted, isVisible }: Options) {
  const phase = useRef<"loading" | "settling" | "done">("loading");
  const [isLoaded, setIsLoaded] = useState(false);
  const finish = () => {
    if (phase.current === "settling") phase.current = "done";
  };
  useEffect(() => {
    if (!isLoaded || !isVisible) return;
    const timer = setTimeout(() => {
      phase.current = "done";
    }, SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isLoaded, isVisible]);
  function keepAtEnd() {
    const list = listRef.current;
    if (isWanted && phase.current === "settling" && list && list.getState().distanceFromEnd > TOLERANCE)
      void list.scrollToEnd({ animated: false });
  }
  return {
    checkLoaded: () => phase.current !== "loading",
    keepAtEnd,
    finish,
    onLoaded() {
      if (phase.current !== "loading") return;
      phase.current = "settling";
      setIsLoaded(true);
      keepAtEnd();
    },
    /** Event handlers for the list's frame. */
    moves: { onTouchStart: finish, onWheel: finish, onMouseDown: finish, onKeyDown: finish },
  };
}
