/*
 * Shows a row of pages of which only those near the focused one are mounted. usePageSwipe supplies
 * a shared position, measured in pages, and each Page turns it into its own offset, so all mounted
 * pages move together. The focused index is React state beside that position: it decides which
 * pages exist and which one isn't inert. Arrow keys and swipes both go through the same hook.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { type DerivedValue, useAnimatedStyle, useDerivedValue } from "react-native-reanimated";
import { usePageSwipe } from "@/components/common/hooks/usePageSwipe";
import { useArrowKeys } from "@/components/common/layers/keys";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { layout } from "@/components/common/layouts/layout";

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: "hidden" },
  page: { alignItems: "center", justifyContent: "center" },
});

/** Distance from the focused page, in pages. */
export type AnimationValue = DerivedValue<number>;

type PageProps = {
  index: number;
  position: DerivedValue<number>;
  step: number;
  isFocused: boolean;
  renderPage: (index: number, animationValue: AnimationValue) => ReactNode;
};

function Page({ index, position, step, isFocused, renderPage }: PageProps) {
  // The value is signed: page 3 at position 2.25 gives 0.75, and page 2 gives -0.25. With a step
  // of 300 they are shifted by 225 and -75.
  const animationValue = useDerivedValue(() => index - position.get());
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: animationValue.get() * step }] }));
  return (
    <Animated.View {...getInertProps(!isFocused)} style={[layout.absoluteFill, styles.page, style]}>
      {renderPage(index, animationValue)}
    </Animated.View>
  );
}

type Props = {
  /** One id for each page. */
  ids: string[];
  initialIndex: number;
  /** Distance between the centres of two pages. */
  step: number;
  /** The number of rendered pages. */
  windowSize: number;
  renderPage: PageProps["renderPage"];
  /** Called when the animation has ended. */
  onSnapToItem: (index: number) => void;
};

export function SnapCarousel({ ids, initialIndex, step, windowSize, renderPage, onSnapToItem }: Props) {
  // With a single id this is 0, which turns swiping off, since there is no other page to go to.
  const last = ids.length - 1;
  const [focused, setFocused] = useState(initialIndex);
  const { position, slideTo, pan } = usePageSwipe({
    step,
    last,
    initialIndex,
    isEnabled: last > 0,
    // Render the next page before it is visible.
    onTurn: setFocused,
    onSettle: onSnapToItem,
  });
  // Counts from the focused page, not from the animated position, which may lie between two pages
  // during a slide.
  useArrowKeys((direction) => slideTo(focused + direction));

  // Windows of 3 and 5 give distances of 1 and 2. At either end fewer pages are mounted: with page
  // 0 focused and a window of 3, only pages 0 and 1 exist.
  const maxDistance = Math.floor(windowSize / 2);
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.frame}>
        {ids.map(
          (id, index) =>
            Math.abs(index - focused) <= maxDistance && (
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
