import { Gesture } from "react-native-gesture-handler";
import { cancelAnimation, Easing, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { preventNextClick } from "@/platform/mouse";

const SLIDE = { duration: 320, easing: Easing.out(Easing.cubic) };
/** Seconds of a fling's velocity that are added to its distance. */
const FLING_SECONDS = 0.2;
const OVERSCROLL_RESISTANCE = 0.3;

type Options = {
  /** Distance between two pages in points. */
  step: number;
  /** Index of the last page; without it the pages repeat endlessly. */
  last?: number;
  initialIndex?: number;
  isEnabled: boolean;
  /** Called when the animation to a page starts. */
  onTurn?: (index: number) => void;
  onSettle: (index: number) => void;
  onHold?: (isHeld: boolean) => void;
};

/** Swipes one page at a time. `position` is the page index, fractional during a swipe. */
export function usePageSwipe({ step, last, initialIndex = 0, isEnabled, onTurn, onSettle, onHold }: Options) {
  const position = useSharedValue(initialIndex);
  const start = useSharedValue(initialIndex);
  const isHeld = useSharedValue(false);

  const keepInside = (index: number) => {
    "worklet";
    return last === undefined ? index : Math.max(0, Math.min(last, index));
  };
  const slideTo = (wanted: number) => {
    "worklet";
    const next = keepInside(wanted);
    if (onTurn) scheduleOnRN(onTurn, next);
    position.set(
      withTiming(next, SLIDE, (isDone) => {
        "worklet";
        if (isDone) scheduleOnRN(onSettle, next);
      }),
    );
  };

  const pan = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      "worklet";
      cancelAnimation(position);
      start.set(position.get());
      isHeld.set(true);
      if (onHold) scheduleOnRN(onHold, true);
      scheduleOnRN(preventNextClick);
    })
    .onUpdate(({ translationX }) => {
      "worklet";
      const pulled = start.get() - translationX / step;
      const inside = keepInside(pulled);
      position.set(inside + (pulled - inside) * OVERSCROLL_RESISTANCE);
    })
    .onFinalize(({ velocityX }, isSuccess) => {
      "worklet";
      // The browser cancels a drag that becomes a scroll; the page then snaps to the nearest index.
      if (!isHeld.get()) return;
      isHeld.set(false);
      const from = Math.round(start.get());
      const target = Math.round(position.get() - (isSuccess ? (velocityX * FLING_SECONDS) / step : 0));
      slideTo(Math.max(from - 1, Math.min(from + 1, target)));
      if (onHold) scheduleOnRN(onHold, false);
    });

  return { position, slideTo, pan };
}
