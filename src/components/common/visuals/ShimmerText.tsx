import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { type CSSAnimationProperties } from "react-native-reanimated";
import { Typo, type TypoProps } from "@/components/common/design/Typo";

type Props = Pick<TypoProps, "size" | "leading" | "weight"> & {
  children: string;
  /** Colour of the text and of its highlight. */
  colors: { dark: string; light: string };
  /** Milliseconds of one sweep. */
  duration?: number;
  /** Milliseconds between two sweeps. */
  interval?: number;
  maxWidth?: number;
};

/** The highlight is brightest in its middle. */
const BANDS = [
  { share: 0.5, opacity: 0.5 },
  { share: 0.25, opacity: 1 },
];

const styles = StyleSheet.create({
  text: { alignSelf: "flex-start", overflow: "hidden", flexShrink: 1 },
  band: { position: "absolute", top: 0, bottom: 0, left: 0, overflow: "hidden", pointerEvents: "none" },
});

/** Repeats on the UI thread. */
const createGlint = (from: number, to: number, duration: number, interval: number) =>
  ({
    animationName: {
      from: { transform: [{ translateX: from }] },
      [`${(interval * 100) / (duration + interval)}%`]: { transform: [{ translateX: from }] },
      to: { transform: [{ translateX: to }] },
    },
    animationDuration: duration + interval,
    animationTimingFunction: "linear",
    animationIterationCount: "infinite",
  }) satisfies CSSAnimationProperties;

export function ShimmerText({
  children,
  colors,
  duration = 750,
  interval = 1000,
  maxWidth,
  size,
  leading,
}: Props) {
  const [measured, setMeasured] = useState(0);
  const width = Math.min(measured, maxWidth ?? measured);
  const text = { size, leading, weight: "medium" as const, numberOfLines: 1 };
  return (
    <View style={styles.text} onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}>
      <Typo {...text} fontColor={colors.dark}>
        {children}
      </Typo>
      {width > 0 &&
        BANDS.map(({ share, opacity }) => {
          const band = width * share;
          const [from, to] = [-width / 2 - band / 2, width * 1.5 - band / 2];
          // Moves a window over a bright copy of the text.
          return (
            <Animated.View
              key={share}
              aria-hidden
              style={[styles.band, { width: band, opacity }, createGlint(from, to, duration, interval)]}
            >
              <Animated.View style={[{ width: measured }, createGlint(-from, -to, duration, interval)]}>
                <Typo {...text} fontColor={colors.light}>
                  {children}
                </Typo>
              </Animated.View>
            </Animated.View>
          );
        })}
    </View>
  );
}
