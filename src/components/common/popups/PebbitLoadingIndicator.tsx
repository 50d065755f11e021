import { View } from "react-native";
import Animated, { type CSSAnimationProperties, cubicBezier } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";

const TURNS = [0, 1, 2];
const TURN_MS = 140;

const rise = cubicBezier(1 / 3, 2 / 3, 2 / 3, 1);
const fall = cubicBezier(1 / 3, 0, 2 / 3, 1 / 3);

/** One leap of a dot and its rest, for a mark of this size. */
const createLeap = (size: number, turn: number) => {
  const stand = { transform: [{ translateY: 0 }, { scaleX: 1 }, { scaleY: 1 }] };
  return {
    animationName: {
      from: { ...stand, animationTimingFunction: rise },
      "26%": {
        transform: [{ translateY: -0.29 * size }, { scaleX: 1 }, { scaleY: 1 }],
        animationTimingFunction: fall,
      },
      "52%": stand,
      "56%": { transform: [{ translateY: 0.01 * size }, { scaleX: 1.12 }, { scaleY: 0.88 }] },
      "64%": stand,
      to: stand,
    },
    animationDuration: 1000,
    animationDelay: turn * TURN_MS,
    animationIterationCount: "infinite",
  } satisfies CSSAnimationProperties;
};

/** The app's animated loading mark: drawn here, for it is needed most when no picture comes through. */
export function PebbitLoadingIndicator({ size = 40 }: { size?: number }) {
  const { colors } = useColors();
  const dot = {
    position: "absolute",
    top: 0.55 * size,
    width: 0.2 * size,
    height: 0.2 * size,
    borderRadius: 0.1 * size,
    backgroundColor: colors.brand,
  } as const;
  return (
    <View
      style={{ width: size, height: size }}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="불러오는 중"
    >
      {TURNS.map((turn) => (
        <Animated.View
          key={turn}
          style={[dot, { left: (0.125 + 0.275 * turn) * size }, createLeap(size, turn)]}
        />
      ))}
    </View>
  );
}
