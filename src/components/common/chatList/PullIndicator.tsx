/*
 * Draws a ring, an arrow and a dimming gradient that show how far a list has been pulled. The
 * shared `offset` drives the ring and the gradient through Reanimated, so following a drag needs
 * no React render. Only the haptic tap is sent back to the JS thread.
 */
import ArrowUp from "lucide-react-native/icons/arrow-up";
import { StyleSheet, View } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import LinearGradient, { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import { ProgressCircle } from "@/components/common/visuals/ProgressCircle";
import { haptic } from "@/platform/haptic";

type Props = {
  /** Current pull distance. */
  offset: SharedValue<number>;
  /** Pull distance that fills the ring. */
  height: number;
  color: string;
};

const DIM_HEIGHT = 144;

const styles = StyleSheet.create({
  control: { width: "100%", alignItems: "center", justifyContent: "center" },
  dim: { position: "absolute", top: 0, left: 0, right: 0, height: DIM_HEIGHT },
  fill: { flex: 1 },
  icon: { position: "absolute" },
});

const tap = () => haptic.medium({ ignoreAndroidSystemSettings: true });

export function PullIndicator({ offset, height, color }: Props) {
  const { isDark } = useColors();
  const background = isDark ? "#141413" : "#FFFFFF";
  // The ring stays empty for the first half of the pull and fills over the second: with a height
  // of 100, an offset of 50 gives 0, 75 gives 0.5 and 100 gives 1.
  const progress = useDerivedValue(() =>
    Math.min(1, Math.max(0, (offset.get() - height / 2) / (height / 2))),
  );
  const dimStyle = useAnimatedStyle(() => {
    // With a height of 100 the gradient slides from 44 at rest through -28 at half to -100 at a
    // full pull.
    const share = Math.min(1, Math.max(0, offset.get() / height));
    return { transform: [{ translateY: (DIM_HEIGHT - height) * (1 - share) - height * share }] };
  });
  useAnimatedReaction(
    () => progress.get() >= 1,
    (isFull, wasFull) => {
      // `wasFull` is null on the first run, so an indicator that mounts full doesn't tap. Later,
      // each change from not full to full taps once.
      if (isFull && wasFull === false) scheduleOnRN(tap);
    },
  );
  return (
    <View style={[styles.control, { height }]}>
      <Animated.View style={[styles.dim, dimStyle]}>
        <LinearGradient
          style={styles.fill}
          colors={[getColorWithOpacity(background, 0), getColorWithOpacity(background, 0.8)]}
        />
      </Animated.View>
      <ProgressCircle size={32} width={2} color={color} progress={progress} />
      <View style={styles.icon}>
        <ThemedIcon color="lineGray3" width={32}>
          <ArrowUp />
        </ThemedIcon>
      </View>
    </View>
  );
}
