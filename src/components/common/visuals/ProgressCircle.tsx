import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated, { type SharedValue, useAnimatedProps } from "react-native-reanimated";
import { Circle, Svg } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";

type Props = {
  size: number;
  /** Stroke width. */
  width: number;
  color: string;
  trackColor?: string;
  /** From 0 to 1. */
  progress: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
};

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Follows `progress` on the UI thread. */
export function ProgressCircle({ size, width, color, trackColor, progress, style }: Props) {
  const { colors } = useColors();
  const length = Math.PI * (size - width);
  const arc = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - Math.min(1, Math.max(0, progress.value))),
  }));
  const circle = { cx: size / 2, cy: size / 2, r: (size - width) / 2, strokeWidth: width, fill: "none" };
  return (
    <View style={[style, { width: size, height: size }]}>
      <Svg width={size} height={size} style={{ transform: [{ rotate: "-90deg" }] }}>
        <Circle {...circle} stroke={trackColor ?? colors.border} />
        <AnimatedCircle {...circle} stroke={color} strokeDasharray={[length, length]} animatedProps={arc} />
      </Svg>
    </View>
  );
}
