import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { type CSSAnimationProperties, cubicBezier } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import LinearGradient from "./LinearGradient";

type Offset = number | `${number}%`;

const easeIn = cubicBezier(0.42, 0, 1, 1);
const easeOut = cubicBezier(0, 0, 0.58, 1);

/** Repeats on the UI thread. */
export const createShimmer = (from: Offset, middle: Offset, to: Offset, duration: number) =>
  ({
    animationName: {
      from: { transform: [{ translateX: from }], animationTimingFunction: easeIn },
      "50%": { transform: [{ translateX: middle }], animationTimingFunction: easeOut },
      to: { transform: [{ translateX: to }] },
    },
    animationDuration: duration,
    animationIterationCount: "infinite",
  }) satisfies CSSAnimationProperties;

type Props = {
  width?: number;
  height?: number;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
  /** Duration of one sweep in milliseconds. */
  speed?: number;
  baseColors?: [string, string];
  shimmerColors?: [string, string, string, string, string];
};

const white = (alpha: number) => `rgba(255, 255, 255, ${alpha})`;

const COLORS = {
  light: {
    base: ["rgba(228, 228, 231, 0.90)", "rgba(241, 241, 244, 0.90)"],
    shimmer: [white(0), white(0.3), white(0.6), white(0.3), white(0)],
  },
  dark: {
    base: ["rgba(36, 35, 33, 0.80)", "rgba(46, 45, 43, 0.80)"],
    shimmer: [white(0), white(0.04), white(0.08), white(0.04), white(0)],
  },
};

const STOPS = [0, 0.2, 0.5, 0.8, 1];
const LEVEL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

const styles = StyleSheet.create({
  clip: { overflow: "hidden" },
  band: { position: "absolute", top: 0, bottom: 0, left: 0 },
});

export function ShimmerSkeleton({
  width = 100,
  height = 20,
  borderRadius = 12,
  style,
  speed = 1500,
  baseColors,
  shimmerColors,
}: Props) {
  const { isDark } = useColors();
  const { base, shimmer } = COLORS[isDark ? "dark" : "light"];
  const band = useWindowFrame().width * 0.7;
  return (
    <VStack aria-hidden style={[{ width, height, borderRadius }, styles.clip, style]}>
      <LinearGradient colors={baseColors ?? base} angle={270} style={layout.absoluteFill} />
      {band > 0 && (
        <Animated.View
          style={[styles.band, { width: band }, createShimmer(-band, width / 2, width + band, speed)]}
        >
          <LinearGradient
            colors={shimmerColors ?? shimmer}
            locations={STOPS}
            {...LEVEL}
            style={layout.absoluteFill}
          />
        </Animated.View>
      )}
    </VStack>
  );
}

type LateTextProps = Omit<TypoProps, "children"> & { children?: string; barWidth?: number };

/** Shows a placeholder until the text has loaded. */
export function LoadingText({ children, barWidth = 48, ...typo }: LateTextProps) {
  if (children !== undefined) return <Typo {...typo}>{children}</Typo>;
  const { size = "base", leading = "paragraph", flex } = typo;
  const { fontSize = 0, lineHeight = fontSize } = getTypoStyle(size, leading, "regular");
  return (
    <View style={{ flex, height: lineHeight, justifyContent: "center" }}>
      <ShimmerSkeleton width={barWidth} height={fontSize} borderRadius={6} />
    </View>
  );
}
