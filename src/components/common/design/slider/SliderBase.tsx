/*
 * Turns touches on a row into a progress from 0 to 1 and places the thumb accordingly. The width
 * of the row and the size of the thumb are measured first; until then the gestures are off. A pan
 * and a tap share each touch: the pan's `onBegin` records where it landed, then either the pan
 * finishes a drag or the tap finishes everything else. Gesture callbacks run on the UI thread and
 * write the shared `progress`, while the caller's callbacks are scheduled on the React Native
 * thread.
 */
import { createContext, type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { createContextHook } from "@/lib/createContextHook";

/**
 * `moveableLength` is the distance in points that the thumb can travel, which is less than the
 * row's width.
 */
type SliderValue = { moveableLength: number; progress: SharedValue<number> };

const SliderContext = createContext<SliderValue | null>(null);

export const useSlider = createContextHook(SliderContext, "useSlider must be used within a SliderBase");

type OnTouch = (progress: number) => void;

export type SliderBaseProps = {
  /** From 0 to 1; written by the gesture. */
  progress: SharedValue<number>;
  Thumb: ReactNode;
  Track?: ReactNode;
  /** Rendered below the track, inset by half a thumb. */
  Markers?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  onTouchStart?: OnTouch;
  onTouchMove?: OnTouch;
  /** Also called after a tap. After a vertical scroll it gets the position from before the touch. */
  onTouchEnd?: OnTouch;
  followOnDrag?: boolean;
};

/** Distance in points before a touch becomes a drag or a scroll. */
const DRAG = 5;
/**
 * Vertical movement beyond this makes both gestures fail, which leaves the touch to a surrounding
 * scroll view.
 */
const SCROLL = 10;

const styles = StyleSheet.create({
  container: { width: "100%" },
  row: { width: "100%", justifyContent: "center" },
  track: { position: "absolute", width: "100%", alignItems: "center" },
  thumb: { position: "absolute", top: 0, left: 0 },
});

/** Moves the thumb on the UI thread. */
export function SliderBase({
  progress,
  Thumb,
  Track,
  Markers,
  containerStyle,
  onTouchStart,
  onTouchMove,
  onTouchEnd,
  followOnDrag = true,
}: SliderBaseProps) {
  const [containerWidth, setContainerWidth] = useState(0);
  // The thumb is positioned absolutely and adds no height to its parent, so its measured height is
  // given to the row.
  const [thumb, setThumb] = useState({ width: 0, height: 0 });
  const thumbWidth = thumb.width;
  const moveableLength = containerWidth - thumbWidth;
  // Keeps `getProgress` from dividing by zero or a negative length, for example when the thumb is
  // measured before the row or is wider than it.
  const isMeasured = containerWidth > 0 && thumbWidth > 0 && moveableLength > 0;
  // The progress before the touch, to go back to if the touch proves to be a scroll.
  const earlier = useSharedValue(0);
  // The progress at the latest touch position, kept apart because `progress` does not follow the
  // finger when `followOnDrag` is false.
  const lastTouch = useSharedValue(0);
  // Decides which of the two gestures calls `finish`, so that `onTouchEnd` does not run for both.
  const isDragged = useSharedValue(false);

  const getProgress = (x: number) => {
    "worklet";
    // Centres the thumb under the finger. With a row of 318 and a thumb of 18 the travel is 300: x
    // = 159 gives (159 - 9) / 300 = 0.5, while x = 5 gives a negative value and becomes 0.
    return Math.min(1, Math.max(0, (x - thumbWidth / 2) / moveableLength));
  };

  // Sets the thumb's final place even without an `onTouchEnd`; this matters after a scroll and
  // when `followOnDrag` is false.
  const finish = (next: number) => {
    "worklet";
    if (onTouchEnd) scheduleOnRN(onTouchEnd, next);
    progress.set(next);
  };

  const pan = Gesture.Pan()
    .enabled(isMeasured)
    .activeOffsetX([-DRAG, DRAG])
    .failOffsetY([-SCROLL, SCROLL])
    .onBegin(({ x }) => {
      "worklet";
      const next = getProgress(x);
      // Must come before `progress` is overwritten below, or a scroll could not restore the old
      // position.
      earlier.set(progress.get());
      isDragged.set(false);
      lastTouch.set(next);
      if (onTouchStart) scheduleOnRN(onTouchStart, next);
      // The thumb jumps to the finger at once, before it is known whether this is a tap, a drag or
      // a scroll, and whatever `followOnDrag` says.
      progress.set(next);
    })
    .onStart(() => {
      "worklet";
      // Reached after 5 points of horizontal movement; from here on the pan owns the end of the
      // touch.
      isDragged.set(true);
    })
    .onUpdate(({ x }) => {
      "worklet";
      const next = getProgress(x);
      lastTouch.set(next);
      if (onTouchMove) scheduleOnRN(onTouchMove, next);
      // When false, the thumb waits where the touch began and moves on release, though
      // `onTouchMove` still gets each position.
      if (followOnDrag) progress.set(next);
    })
    .onFinalize(() => {
      "worklet";
      // A cancelled gesture has no position of its own.
      if (isDragged.get()) finish(lastTouch.get());
    });
  // Runs after the drag has failed, for taps and scrolls.
  const tap = Gesture.Tap()
    .enabled(isMeasured)
    .maxDuration(60_000)
    .maxDeltaY(SCROLL)
    .onFinalize((_event, isTap) => {
      "worklet";
      // A tap keeps the place recorded in the pan's `onBegin`; a failed tap, such as a scroll,
      // returns to the earlier progress. The long `maxDuration` lets a finger that rests on the
      // slider still count as a tap.
      if (!isDragged.get()) finish(isTap ? lastTouch.get() : earlier.get());
    });

  // `progress` is a share of the travel, not of the row: with a travel of 300, 0.5 moves the
  // thumb's left edge to 150. It stays at 0 until both sizes are known.
  const thumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: isMeasured ? moveableLength * progress.get() : 0 }],
  }));

  return (
    <SliderContext value={{ moveableLength, progress }}>
      <GestureDetector gesture={Gesture.Exclusive(pan, tap)} touchAction="pan-y">
        <View collapsable={false} style={[styles.container, containerStyle]}>
          <View
            style={[styles.row, { height: thumb.height }]}
            onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}
          >
            {moveableLength !== 0 && <View style={styles.track}>{Track}</View>}
          </View>
          {moveableLength !== 0 && Markers && (
            <View style={{ marginLeft: thumbWidth / 2, width: moveableLength }}>{Markers}</View>
          )}
          <Animated.View
            style={[styles.thumb, thumbStyle]}
            onLayout={({ nativeEvent: { layout } }) =>
              setThumb({ width: layout.width, height: layout.height })
            }
          >
            {Thumb}
          </Animated.View>
        </View>
      </GestureDetector>
    </SliderContext>
  );
}
