import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  cancelAnimation,
  type DerivedValue,
  Easing,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { getReach } from "@/components/common/layers/getReach";
import { useArrowKeys } from "@/components/common/layers/useArrowKeys";
import { layout } from "@/components/common/layouts/layout";
import { swallowClick } from "@/platform/swallowClick";

const SLIDE = { duration: 320, easing: Easing.out(Easing.cubic) };
/** How far a fling carries, in seconds of its speed. */
const FLING = 0.2;
/** How much of a pull the first and the last page follow. */
const GIVE = 0.3;

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: "hidden" },
  page: { alignItems: "center", justifyContent: "center" },
});

/** How far a page is from the one in focus, in pages. */
export type AnimationValue = DerivedValue<number>;

type PageProps = {
  index: number;
  position: DerivedValue<number>;
  step: number;
  isFocused: boolean;
  renderPage: (index: number, animationValue: AnimationValue) => ReactNode;
};

function Page({ index, position, step, isFocused, renderPage }: PageProps) {
  const animationValue = useDerivedValue(() => index - position.get());
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: animationValue.get() * step }] }));
  return (
    <Animated.View {...getReach(!isFocused)} style={[layout.absoluteFill, styles.page, style]}>
      {renderPage(index, animationValue)}
    </Animated.View>
  );
}

type Props = {
  /** By these the pages are told apart. */
  ids: string[];
  initialIndex: number;
  /** From one page's middle to the next one's. */
  step: number;
  /** So many pages exist at a time. */
  windowSize: number;
  renderPage: PageProps["renderPage"];
  /** When a swipe has settled. */
  onSnapToItem: (index: number) => void;
};

/** Pages that are swiped one by one, from the first to the last. */
export function SnapCarousel({ ids, initialIndex, step, windowSize, renderPage, onSnapToItem }: Props) {
  const last = ids.length - 1;
  const position = useSharedValue(initialIndex);
  const start = useSharedValue(initialIndex);
  const [focused, setFocused] = useState(initialIndex);

  function slideTo(wanted: number) {
    const next = Math.max(0, Math.min(last, wanted));
    // What comes into view is there before it does.
    setFocused(next);
    position.set(
      withTiming(next, SLIDE, (isDone) => {
        "worklet";
        if (isDone) scheduleOnRN(onSnapToItem, next);
      }),
    );
  }
  useArrowKeys((direction) => slideTo(focused + direction));

  const pan = Gesture.Pan()
    .enabled(last > 0)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      "worklet";
      cancelAnimation(position);
      start.set(position.get());
      scheduleOnRN(swallowClick);
    })
    .onUpdate(({ translationX }) => {
      "worklet";
      const pulled = start.get() - translationX / step;
      const inside = Math.max(0, Math.min(last, pulled));
      position.set(inside + (pulled - inside) * GIVE);
    })
    .onFinalize(({ velocityX }, isSuccess) => {
      "worklet";
      if (!isSuccess) return;
      const from = Math.round(start.get());
      const aim = Math.round(position.get() - (velocityX * FLING) / step);
      scheduleOnRN(slideTo, Math.max(from - 1, Math.min(from + 1, aim)));
    });

  const reach = Math.floor(windowSize / 2);
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.frame}>
        {ids.map(
          (id, index) =>
            Math.abs(index - focused) <= reach && (
              <Page
                key={id}
                index={index}
                position={position}
                step={step}
                isFocused={index === focused}
                renderPage={renderPage}
              />
            ),
        )}
      </View>
    </GestureDetector>
  );
}
