/*
 * Draws three quarters of a ring and turns it endlessly at constant speed; duration is the
 * milliseconds per turn.
 */
import Animated, { type CSSAnimationProperties } from "react-native-reanimated";
import { Circle, Svg } from "react-native-svg";

type Props = { size?: number; color: string; borderWidth?: number; duration?: number };

const rotation: CSSAnimationProperties = {
  animationName: { from: { transform: [{ rotate: "0deg" }] }, to: { transform: [{ rotate: "360deg" }] } },
  animationTimingFunction: "linear",
  animationIterationCount: "infinite",
};

export function ARPGLoadingSpinner({ size = 20, color, borderWidth = 2, duration = 1000 }: Props) {
  // A stroke is centred on its path, so half of it lies outside the radius. Size 20 and width 2
  // give 9, and the outer edge lands at 10, just inside the box.
  const radius = (size - borderWidth) / 2;
  const length = 2 * Math.PI * radius;
  return (
    <Animated.View
      accessibilityRole="progressbar"
      style={{ width: size, height: size, ...rotation, animationDuration: duration }}
    >
      <Svg width={size} height={size}>
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={radius}
          fill="none"
          stroke={color}
          strokeWidth={borderWidth}
          strokeLinecap="round"
          strokeDasharray={[length * 0.75, length * 0.25]}
        />
      </Svg>
    </Animated.View>
  );
}
