/*
 * Draws every page on top of the others in one clipped frame and places each by its distance from
 * a shared position, so that the row has no end. A swipe, a focus step or the auto-play timer
 * moves that position, and the page it comes to rest on returns as `settled`. That number isn't
 * wrapped: it goes on past the last page and below zero, and is folded into an index only for
 * display and reports.
 */
import { type ReactNode, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useCarouselFocus } from "@/components/common/hooks/useCarouselFocus";
import { usePageSwipe } from "@/components/common/hooks/usePageSwipe";
import { useReduceMotion } from "@/components/common/hooks/useReduceMotion";

const AUTO_PLAY_MS = 4000;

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

/** Positions each page on its shorter side of the current one, which makes the carousel infinite. */
function Page({ index, count, width, position, isCurrent, children }: PageProps) {
  // With 5 pages and position 0, page 4 has turn 4, which is over 2.5, so its offset is -1 and it
  // waits just left of page 0. The second modulo keeps turn positive when the position is greater
  // than the index. Pages a full width or more away are transparent, which hides a page while it
  // jumps from one end to the other.
  const style = useAnimatedStyle(() => {
    const turn = (((index - position.get()) % count) + count) % count;
    const offset = turn > count / 2 ? turn - count : turn;
    return { transform: [{ translateX: offset * width }], opacity: Math.abs(offset) < 1 ? 1 : 0 };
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
  /** Called when a page has settled. */
  onIndexChange?: (index: number) => void;
};

/** Infinite carousel with swiping and auto-play. */
export function ReanimatedInfiniteCarousel<Item>({
  data,
  width,
  height,
  renderItem,
  autoPlay,
  onIndexChange,
}: Props<Item>) {
  const count = data.length;
  // Render the first page first, then the others.
  const renderedCount = useDeferredValue(count, 1);
  const [isHeld, setIsHeld] = useState(false);
  const [settled, setSettled] = useState(0);
  const { position, slideTo, pan } = usePageSwipe({
    step: width,
    isEnabled: count > 1,
    onSettle: setSettled,
    onHold: setIsHeld,
  });

  // `count &&` gives 0 for an empty list, where the modulo would give NaN. For -1 of 5 pages, -1 +
  // 5 gives index 4.
  const current = count && ((settled % count) + count) % count;
  const frame = useRef<View>(null);

  const hasFocus = useCarouselFocus({
    frame,
    current,
    count,
    // Steps start from the unwrapped number, so going on from the last page moves one page forward
    // instead of back through all of them.
    onStep: (step) => {
      if (count > 1) slideTo(settled + step);
    },
  });

  // Report the first page once the carousel is visible, others when they settle.
  const reported = useRef<number>(undefined);
  const report = useEffectEvent(() => onIndexChange?.(current));
  useEffect(() => {
    // Compares the unwrapped number, so the same page counts again after a full lap. `autoPlay`
    // holds back only the first report; later ones go out without it.
    if (!count || reported.current === settled || (reported.current === undefined && !autoPlay)) return;
    reported.current = settled;
    report();
  }, [settled, count, autoPlay]);

  const isReducedMotion = useReduceMotion();
  // Each of these stops the timer by itself: a finger on the carousel, focus inside it, reduced
  // motion or fewer than two pages.
  const isRolling = autoPlay && !isReducedMotion && !isHeld && !hasFocus && count > 1;
  const turn = useEffectEvent(() => slideTo(settled + 1));
  // biome-ignore lint/correctness/useExhaustiveDependencies: restart the timer for each page
  useEffect(() => {
    if (!isRolling) return;
    // Fires once. The next timer starts when `settled` changes, so a page reached by swiping also
    // gets its full four seconds.
    const timer = setTimeout(() => turn(), AUTO_PLAY_MS);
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
            {index < renderedCount && renderItem(item, index)}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
}
