/*
 * A swipeable carousel in which the focused card is full height and its neighbours are smaller.
 * The cards lie on top of each other and are moved apart by transforms that follow one shared
 * position, so dragging needs no React render. State changes only when the swipe settles, which
 * updates the current card and tells the parent.
 */
import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from "react-native-reanimated";
import { useCarouselFocus } from "@/components/common/hooks/useCarouselFocus";
import { usePageSwipe } from "@/components/common/hooks/usePageSwipe";

export const FOCUSED_ITEM_HEIGHT = 502;
const SIDE_ITEM_HEIGHT = 430;

const styles = StyleSheet.create({
  frame: { height: FOCUSED_ITEM_HEIGHT, alignSelf: "stretch", overflow: "hidden" },
  card: { position: "absolute", top: 0 },
});

/**
 * `left` is the same for every card and centres it in the frame; the offset from the centre comes
 * from `position`, which counts in cards and may lie between two.
 */
type CardProps = {
  index: number;
  left: number;
  step: number;
  position: SharedValue<number>;
  isCurrent: boolean;
  children: ReactNode;
};

/** Cards beside the current one are lower and vertically centred. */
function Card({ index, left, step, position, isCurrent, children }: CardProps) {
  const style = useAnimatedStyle(() => {
    // Signed distance from the focus, in cards. Index 2 at position 1.5 gives 0.5, and so a height
    // of 466; from a distance of 1 on, the clamp holds it at 430.
    const distance = index - position.get();
    const height = interpolate(
      Math.abs(distance),
      [0, 1],
      [FOCUSED_ITEM_HEIGHT, SIDE_ITEM_HEIGHT],
      Extrapolation.CLAMP,
    );
    // Half of the missing height goes above the card: at 466 it moves down by (502 - 466) / 2 =
    // 18.
    return {
      height,
      transform: [{ translateX: distance * step }, { translateY: (FOCUSED_ITEM_HEIGHT - height) / 2 }],
    };
  });
  return (
    <Animated.View aria-hidden={!isCurrent} style={[styles.card, { left }, style]}>
      {children}
    </Animated.View>
  );
}

type Props<Item> = {
  data: Item[];
  width: number;
  itemWidth: number;
  gap: number;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Called when the carousel has stopped on a card. */
  onIndexChange: (index: number) => void;
};

export function CardCarousel<Item>({ data, width, itemWidth, gap, renderItem, onIndexChange }: Props<Item>) {
  const step = itemWidth + gap;
  // This is -1 for empty data and 0 for one card, and in both cases swiping is off.
  const last = data.length - 1;
  const [current, setCurrent] = useState(0);
  const frame = useRef<View>(null);

  const { position, slideTo, pan } = usePageSwipe({
    step,
    last,
    isEnabled: last > 0,
    // Both updates use the settled index, so the parent and the aria-hidden state agree on the
    // card.
    onSettle(index) {
      setCurrent(index);
      onIndexChange(index);
    },
  });
  // Steps count from the last settled card, and go through slideTo like any other move.
  useCarouselFocus({ frame, current, count: data.length, onStep: (way) => slideTo(current + way) });

  // On the web, "pan-y" leaves vertical scrolling to the browser, so the page can still scroll
  // when a touch starts on a card.
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View ref={frame} style={styles.frame}>
        {data.map((item, index) => (
          <Card
            key={index}
            index={index}
            left={(width - itemWidth) / 2}
            step={step}
            position={position}
            isCurrent={index === current}
          >
            {renderItem(item, index)}
          </Card>
        ))}
      </View>
    </GestureDetector>
  );
}
