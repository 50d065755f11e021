/*
 * Keeps the place where the picture rests apart from the values being drawn. Pinches and drags
 * change just the drawn values, reckoned from the resting place; at their end the picture returns
 * to that place or a new one is stored. Double taps and the wheel store a new place at once.
 */
import { Gesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { keepCovering, type Place, type Point, REST, zoomAt } from "./place";

const DOUBLE_TAP_SCALE = 2.5;
/**
 * Used as an exponent, so equal turns multiply equally: a delta of -100 enlarges by about 1.22,
 * and +100 undoes it unless a scale limit was met.
 */
const WHEEL_STEP = 0.002;
const SETTLE = { duration: 300 };

/**
 * Two fingers magnify and shift the picture while they are down; then it settles where it rests. A double tap and
 * the wheel change that place, and one finger moves a picture that rests magnified.
 */
export function useZoom() {
  const size = useWindowFrame();
  const place = useSharedValue(REST);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const settle = (next: Place) => {
    "worklet";
    // The target is stored at once while the drawn values take 300 ms, so a wheel turn during the
    // animation builds on the target.
    place.set(next);
    scale.set(withTiming(next.scale, SETTLE));
    x.set(withTiming(next.x, SETTLE));
    y.set(withTiming(next.y, SETTLE));
  };
  const fromMiddle = (point: Point): Point => {
    "worklet";
    return { x: point.x - size.width / 2, y: point.y - size.height / 2 };
  };
  const shift = (translationX: number, translationY: number, unit: number) => {
    "worklet";
    // The style translates inside the scaled frame, so finger distance is divided by the scale: at
    // 2.5, a drag of 50 adds 20, which is drawn as 50.
    x.set(place.get().x + translationX / unit);
    y.set(place.get().y + translationY / unit);
  };

  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      scale.set(place.get().scale * event.scale);
    })
    .onFinalize(() => {
      scale.set(withTiming(place.get().scale, SETTLE));
    });
  const twoFingers = Gesture.Pan()
    .minPointers(2)
    .onUpdate((event) => shift(event.translationX, event.translationY, place.get().scale))
    .onEnd(() => settle(place.get()));
  const oneFinger = Gesture.Pan()
    .maxPointers(1)
    .onUpdate((event) => {
      const { scale } = place.get();
      if (scale > 1) shift(event.translationX, event.translationY, scale);
    })
    .onEnd(() => {
      const { scale } = place.get();
      // Limits apply only on release, so a drag may pass the edge and then glide back. At scale 2
      // and width 400, x is held within 100 either way.
      if (scale > 1) settle(keepCovering({ scale, x: x.get(), y: y.get() }, size));
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    // Else two short drags would count as well.
    .maxDistance(12)
    .maxDuration(250)
    .onEnd((event) => {
      const isLarge = place.get().scale > 1;
      // In a frame 400 wide, a tap at x 300 lies 100 from the middle and gives a shift of -60.
      // Drawn at 2.5, that point is again 100 from the middle.
      settle(isLarge ? REST : zoomAt(REST, fromMiddle(event), DOUBLE_TAP_SCALE, size));
    });

  return {
    gesture: Gesture.Simultaneous(pinch, twoFingers, oneFinger, doubleTap),
    turnWheel({ delta, ...point }: Point & { delta: number }) {
      const next = place.get().scale * Math.exp(-delta * WHEEL_STEP);
      settle(zoomAt(place.get(), fromMiddle(point), next, size));
    },
    style: useAnimatedStyle(() => ({
      transform: [{ scale: scale.get() }, { translateX: x.get() }, { translateY: y.get() }],
    })),
  };
}
