import { type ReactNode, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useCarouselFocus } from "@/components/common/hooks/useCarouselFocus";
import { usePageSwipe } from "@/components/common/hooks/usePageSwipe";
import { useReduceMotion } from "@/components/common/hooks/useReduceMotion";

const STAY_MS = 4000;

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  page: { position: "absolute", top: 0, left: 0, width: "100%", height: "100%" },
});

type PageProps = {
  index: number;
  count: number;
  width: number;
  position: SharedValue<number>;
  isCurrent: boolean;
  children: ReactNode;
};

/** Each page stands where it is nearest to the window, so that the row never ends. */
function Page({ index, count, width, position, isCurrent, children }: PageProps) {
  const style = useAnimatedStyle(() => {
    const turn = (((index - position.get()) % count) + count) % count;
    const place = turn > count / 2 ? turn - count : turn;
    return { transform: [{ translateX: place * width }], opacity: Math.abs(place) < 1 ? 1 : 0 };
  });
  return (
    <Animated.View aria-hidden={!isCurrent} style={[styles.page, style]}>
      {children}
    </Animated.View>
  );
}

type Props<Item> = {
  data: Item[];
  width: number;
  height: number;
  renderItem: (item: Item, index: number) => ReactNode;
  autoPlay: boolean;
  /** After each page that it settles on. */
  onIndexChange?: (index: number) => void;
};

/** Pages that are swiped, or go on by themselves, in an endless round. */
export function ReanimatedInfiniteCarousel<Item>({
  data,
  width,
  height,
  renderItem,
  autoPlay,
  onIndexChange,
}: Props<Item>) {
  const count = data.length;
  // The others are drawn right after the first is there.
  const drawnCount = useDeferredValue(count, 1);
  const [isHeld, setIsHeld] = useState(false);
  const [settled, setSettled] = useState(0);
  const { position, slideTo, pan } = usePageSwipe({
    step: width,
    isEnabled: count > 1,
    onSettle: setSettled,
    onHold: setIsHeld,
  });

  const current = count && ((settled % count) + count) % count;
  const frame = useRef<View>(null);

  const hasFocus = useCarouselFocus({
    frame,
    current,
    count,
    onStep: (step) => {
      if (count > 1) slideTo(settled + step);
    },
  });

  // The first page counts once the carousel is seen, the others when they are turned to.
  const reported = useRef<number>(undefined);
  const report = useEffectEvent(() => onIndexChange?.(current));
  useEffect(() => {
    if (!count || reported.current === settled || (reported.current === undefined && !autoPlay)) return;
    reported.current = settled;
    report();
  }, [settled, count, autoPlay]);

  const isStill = useReduceMotion();
  const isRolling = autoPlay && !isStill && !isHeld && !hasFocus && count > 1;
  const turn = useEffectEvent(() => slideTo(settled + 1));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page stays as long
  useEffect(() => {
    if (!isRolling) return;
    const timer = setTimeout(() => turn(), STAY_MS);
    return () => clearTimeout(timer);
  }, [isRolling, settled]);

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View ref={frame} style={[styles.frame, { width, height }]}>
        {data.map((item, index) => (
          <Page
            key={index}
            index={index}
            count={count}
            width={width}
            position={position}
            isCurrent={index === current}
          >
            {index < drawnCount && renderItem(item, index)}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
}
