/*
 * Turns a toast's `visible` flag into movement and opacity, and a swipe into a close request. The
 * effect runs `progress` between 0 and 1, the gesture writes the finger's travel to `pulled`, and
 * the animated style combines both. A swipe doesn't hide the toast itself: it calls `onClose`, and
 * the exit starts once the caller sets `visible` to false.
 */
import { useEffect } from "react";
import { Gesture } from "react-native-gesture-handler";
import { Easing, useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import {
  GESTURE_DISMISS_DISTANCE_THRESHOLD,
  GESTURE_DISMISS_VELOCITY_THRESHOLD,
  TOAST_HEIGHT_ESTIMATE,
  type ToastPosition,
} from "./records";

type Options = {
  visible: boolean;
  position: ToastPosition;
  /** From the screen's edge to the toast. */
  distance: number;
  duration: number;
  dismissStyle: "slide" | "fade";
  onClose?: () => void;
  onHideComplete?: () => void;
};

/** Enter, exit and swipe animations on the UI thread. */
export function useToastMotion({
  visible,
  position,
  distance,
  duration,
  dismissStyle,
  onClose,
  onHideComplete,
}: Options) {
  const progress = useSharedValue(0);
  const pulled = useSharedValue(0);
  const isDismissed = useSharedValue(false);
  const isHiding = useSharedValue(false);
  // The sign of a move towards the toast's own edge, so that one formula serves both positions.
  const outwards = position === "top" ? -1 : 1;
  const fadesOut = dismissStyle === "fade";

  // biome-ignore lint/correctness/useExhaustiveDependencies: animates only when `visible` changes
  useEffect(() => {
    isHiding.set(!visible);
    if (visible) {
      // Clears what an earlier swipe left behind, or the toast would come back displaced and half
      // transparent.
      isDismissed.set(false);
      pulled.set(0);
      progress.set(withTiming(1, { duration, easing: Easing.out(Easing.cubic) }));
      return;
    }
    const finish = () => onHideComplete?.();
    progress.set(
      withTiming(0, { duration, easing: Easing.in(Easing.cubic) }, (isOver) => {
        "worklet";
        // `isOver` is false if another animation cut this one short, for example when the toast is
        // shown again while leaving.
        if (isOver) scheduleOnRN(finish);
      }),
    );
  }, [visible]);

  const style = useAnimatedStyle(() => {
    // At progress 1 this is 0 and the toast rests `distance` from its edge; at 0 it lies beyond
    // the edge. When fading out it stays in place.
    const way =
      fadesOut && isHiding.get() ? 0 : (1 - progress.get()) * (TOAST_HEIGHT_ESTIMATE + 2 * distance);
    return {
      opacity: progress.get() * (isDismissed.get() ? 0.5 : 1),
      transform: [{ translateY: outwards * (way - distance) + pulled.get() }],
    };
  });

  const dismiss = () => onClose?.();
  const gesture = Gesture.Pan()
    .activeOffsetY([-10, 10])
    .onUpdate(({ translationY }) => {
      "worklet";
      pulled.set(translationY);
    })
    .onEnd(({ translationY, velocityY }) => {
      "worklet";
      // For a top toast, a pull of -50 times -1 counts as 50 outwards; a pull towards the middle
      // is negative and springs back.
      if (
        translationY * outwards > GESTURE_DISMISS_DISTANCE_THRESHOLD ||
        velocityY * outwards > GESTURE_DISMISS_VELOCITY_THRESHOLD
      ) {
        // `pulled` keeps its value here, so the exit goes on from where the finger let go.
        isDismissed.set(true);
        scheduleOnRN(dismiss);
      } else {
        pulled.set(withSpring(0, { damping: 15, stiffness: 150 }));
      }
    });

  return { gesture, style };
}
