/*
 * Draws a controlled switch: a press reports the opposite of `value`, and the thumb moves once the
 * parent passes the new value back. One progress number, 0 for off and 1 for on, drives both the
 * thumb's shift and the track's colour.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useColors } from "./hooks/useColors";
import { useProgress } from "./hooks/useProgress";
import { Pressable } from "./Pressable";
import { type ColorValue, keepsColors } from "./utils/colors";

export type ToggleProps = {
  value?: boolean;
  /**
   * Receives the wanted value, not the current one. If the parent doesn't store it, the switch
   * stays as it is.
   */
  onPress: (value: boolean) => void;
  disabled?: boolean;
  trackWidth?: number;
  thumbWidth?: number;
  onColor?: ColorValue;
  offColor?: ColorValue;
  thumbColor?: ColorValue;
  trackStyle?: StyleProp<ViewStyle>;
  thumbStyle?: StyleProp<ViewStyle>;
  /**
   * Drawn inside the thumb, so it moves along with it.
   */
  icon?: ReactNode;
  iconColor?: ColorValue;
  iconSize?: number;
  accessibilityLabel?: string;
};

/**
 * Used in the track's style and in the travel below, which must agree for the thumb to stop at the
 * same distance from both ends.
 */
const DEFAULT_PADDING = 2;
/** Widens the touch area of the narrow track. */
const SLOP = { top: 11, bottom: 11, left: 4, right: 4 };
/**
 * Duration of the slide in milliseconds.
 */
const SLIDE = { duration: 200 };

/**
 * The track's height of 22 is the default thumb of 18 plus 2 of padding above and below. With the
 * touch margin of 11 on both sides it can be pressed over a height of 44.
 */
const styles = StyleSheet.create({
  track: { height: 22, padding: DEFAULT_PADDING, borderRadius: 50, justifyContent: "center" },
  thumb: { borderRadius: 50, alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});

export function Toggle({
  value = false,
  onPress,
  disabled = false,
  trackWidth = 40,
  thumbWidth = 18,
  onColor = "primary",
  offColor = "lineGray3",
  thumbColor = "card",
  trackStyle,
  thumbStyle,
  icon,
  iconColor = "primary",
  iconSize = 18,
  accessibilityLabel,
}: ToggleProps) {
  const { resolveColor } = useColors();
  // Resolved during render, so the animated style below picks between two ready colours.
  const on = resolveColor(onColor);
  const off = resolveColor(offColor);
  // The free room inside the track: with the defaults, 40 - 18 - 2 * 2 = 18. A `trackWidth` must
  // exceed `thumbWidth` by more than 4, or the thumb has no way to go.
  const travel = trackWidth - thumbWidth - 2 * DEFAULT_PADDING;
  // Follows `value`, so a change made by the parent moves the thumb just as a press does.
  const progress = useProgress(value ? 1 : 0, SLIDE);

  // Keeps the active colour until the thumb has moved.
  const colorStyle = useAnimatedStyle(() => ({
    backgroundColor: !disabled && progress.get() > 0 ? on : off,
  }));
  // Progress scales the travel: at 0.5 and a travel of 18, the thumb is shifted by 9.
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * travel }] }));

  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={value}
      disabled={disabled}
      hitSlop={SLOP}
      onPress={() => onPress(!value)}
      style={{ width: trackWidth }}
    >
      <Animated.View style={[styles.track, keepsColors, { width: trackWidth }, colorStyle, trackStyle]}>
        <Animated.View
          style={[
            styles.thumb,
            { width: thumbWidth, height: thumbWidth, backgroundColor: resolveColor(thumbColor) },
            shiftStyle,
            thumbStyle,
          ]}
        >
          {icon && (
            <ThemedIcon color={iconColor} width={iconSize} height={iconSize}>
              {icon}
            </ThemedIcon>
          )}
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}
