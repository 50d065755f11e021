import { useEffect } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";

const DOTS = [0, 1, 2];
const ROUND_MS = 1200;

const styles = StyleSheet.create({
  row: {
    width: 30,
    aspectRatio: 1.25,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
});

function Dot({ index, progress, color }: { index: number; progress: SharedValue<number>; color: string }) {
  const style = useAnimatedStyle(() => {
    const wave = Math.sin((progress.get() - index / 6) * 2 * Math.PI);
    return { opacity: 0.55 + 0.45 * wave, transform: [{ translateY: -2 * wave }] };
  });
  return <Animated.View style={[styles.dot, { backgroundColor: color }, style]} />;
}

/** Stands for text that is still being written. */
export function CharacterChatLoading({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useColors();
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withTiming(1, { duration: ROUND_MS, easing: Easing.linear }), -1));
  }, [progress]);
  return (
    <Animated.View accessibilityLabel="불러오는 중" style={[styles.row, style]}>
      {DOTS.map((index) => (
        <Dot key={index} index={index} progress={progress} color={colors.lineGray3} />
      ))}
    </Animated.View>
  );
}
