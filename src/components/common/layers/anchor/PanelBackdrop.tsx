import { useEffect } from "react";
import { type ColorValue, Pressable, StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { layout } from "@/components/common/layouts/layout";

const styles = StyleSheet.create({
  overlay: { pointerEvents: "none" },
});

type Props = { onPress: () => void; color?: ColorValue; opacity?: number; duration?: number };

/** Takes the presses beside a panel. Keys and screen readers leave by Escape and the back button. */
export function PanelBackdrop({ onPress, color, opacity = 0, duration = 0 }: Props) {
  const shown = useSharedValue(0);
  const animated = useAnimatedStyle(() => ({ opacity: shown.get() }));
  useEffect(() => {
    shown.set(withTiming(opacity, { duration }));
  }, [opacity, duration, shown]);
  return (
    <Pressable style={layout.absoluteFill} onPress={onPress} tabIndex={-1} accessible={false} aria-hidden>
      {opacity > 0 && (
        <Animated.View style={[layout.absoluteFill, styles.overlay, { backgroundColor: color }, animated]} />
      )}
    </Pressable>
  );
}
