import { useEffect } from "react";
import { type SharedValue, useDerivedValue, useSharedValue, withTiming } from "react-native-reanimated";
import { ChatMessageListSortOrder } from "@/features/chat/records";

export const THRESHOLD = { MIN_DISTANCE_FROM_BOTTOM: 60, TO_RECENT_MESSAGE: 1800 };
export const GAP = 12;
const ANIMATION_DURATION = 150;
const TRANSLATE_Y_DURATION = 300;
const BUTTON_HEIGHT = 34;
const STEP = BUTTON_HEIGHT + GAP;
const SETTLE_MS = 300;

export type ScrollPosition = {
  /** From the list's start: the newest message when that comes first. */
  scrollY: SharedValue<number>;
  contentHeight: SharedValue<number>;
  /** 0 until the list is laid out. */
  layoutHeight: SharedValue<number>;
  sortOrder: ChatMessageListSortOrder;
  hasInput: boolean;
};

/** Whether each of the two scroll buttons is of use where the reader stands. */
export function getVisibleButtons(
  scrollY: number,
  /** To the list's other end. */
  rest: number,
  isNewestFirst: boolean,
) {
  "worklet";
  const { MIN_DISTANCE_FROM_BOTTOM: least, TO_RECENT_MESSAGE: far } = THRESHOLD;
  return isNewestFirst
    ? { top: scrollY >= least && rest >= far, bottom: scrollY > least && scrollY > far }
    : { top: rest > least && scrollY >= far, bottom: rest > least && rest > far };
}

/** How visible the buttons are, and how far they have slid down into the places of hidden ones. */
export function useScrollButtons({
  scrollY,
  contentHeight,
  layoutHeight,
  sortOrder,
  hasInput,
}: ScrollPosition) {
  const isSettled = useSharedValue(false);
  useEffect(() => {
    const timer = setTimeout(() => isSettled.set(true), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isSettled]);

  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  const visible = useDerivedValue(() => {
    const height = layoutHeight.get();
    if (hasInput || !isSettled.get() || height === 0) return { top: false, bottom: false };
    const rest = contentHeight.get() - scrollY.get() - height;
    return getVisibleButtons(scrollY.get(), rest, isNewestFirst);
  });
  // Values of their own, so that an animation starts once for each change.
  const isTopShown = useDerivedValue(() => visible.get().top);
  const isBottomShown = useDerivedValue(() => visible.get().bottom);
  const fade = { duration: ANIMATION_DURATION };
  const slide = { duration: TRANSLATE_Y_DURATION };
  const topOpacity = useDerivedValue<number>(() => withTiming(isTopShown.get() ? 1 : 0, fade));
  const bottomOpacity = useDerivedValue<number>(() => withTiming(isBottomShown.get() ? 1 : 0, fade));
  const hidden = useDerivedValue(
    () => 2 - Number(topOpacity.get() > 0.5) - Number(bottomOpacity.get() > 0.5),
  );

  return {
    topOpacity,
    bottomOpacity,
    columnOffset: useDerivedValue(() => withTiming(isBottomShown.get() ? 0 : STEP, slide)),
    hintOffset: useDerivedValue(() => withTiming(hidden.get() * STEP, slide)),
  };
}
