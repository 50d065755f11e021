/*
 * Wraps a Pressable in an animated view that scales down on press and springs back on release. One
 * shared value holds the scale; the press handlers set it and the animated style reads it.
 */
import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";

/**
 * The style goes to the outer view, which can't take Pressable's function form, so style and
 * children are narrowed here.
 */
type Props = Omit<PressableProps, "style" | "children"> & {
  children?: ReactNode;
  /** While pressed. */
  scaleValue?: number;
  scaleDuration?: number;
  springDamping?: number;
  springStiffness?: number;
  style?: StyleProp<ViewStyle>;
};

// All of it takes presses, not only what stands in its middle.
const styles = StyleSheet.create({
  whole: { flexGrow: 1, alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
});

/** Shrinks under the finger and springs back. */
export function ScalablePressable({
  disabled = false,
  scaleValue = 0.8,
  scaleDuration = 80,
  springDamping = 10,
  springStiffness = 300,
  style,
  onPressIn,
  onPressOut,
  ...props
}: Props) {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={[style, scaled]}>
      <Pressable
        {...props}
        style={styles.whole}
        disabled={disabled}
        onPressIn={(event) => {
          // The caller's handler runs after the animation has been started, and isn't replaced by
          // it.
          scale.set(withTiming(scaleValue, { duration: scaleDuration }));
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          // Starts from the current scale, so a short tap may turn back before reaching
          // scaleValue.
          scale.set(withSpring(1, { damping: springDamping, stiffness: springStiffness }));
          onPressOut?.(event);
        }}
      />
    </Animated.View>
  );
}
