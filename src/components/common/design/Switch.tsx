/*
 * Draws an on/off row: an optional label and description beside a toggle that slides and changes
 * colour. The component is controlled, so a press merely passes `!value` to `onValueChange`, and
 * the toggle moves once the parent sends the new `value` down. `SwitchToggle` turns that boolean
 * into one progress from 0 to 1, which drives both the track's colour and the thumb's place.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle } from "react-native-reanimated";
import { useColors } from "./hooks/useColors";
import { easeInOut, useProgress } from "./hooks/useProgress";
import { Pressable, type PressableProps } from "./Pressable";
import { Typo } from "./Typo";
import { animation, borderRadius, borderWidth, sizes, spacing } from "./tokens/scales";
import { keepsColors } from "./utils/colors";

const TRACK_WIDTH = sizes[9];
const TRACK_HEIGHT = sizes[5];
const PADDING = spacing[0.5];
const THUMB = sizes[4];
/**
 * What is left of the track after its padding on both sides and the thumb; at progress 1 the thumb
 * thus ends against the right padding.
 */
const THUMB_TRAVEL = TRACK_WIDTH - 2 * PADDING - THUMB;

const SLIDE = { duration: animation.duration.normal, easing: easeInOut };

const switchToggleStyles = StyleSheet.create({
  track: {
    width: TRACK_WIDTH,
    height: TRACK_HEIGHT,
    borderRadius: TRACK_HEIGHT / 2,
    padding: PADDING,
    justifyContent: "center",
    boxShadow: "0px 1px 2px rgba(0, 0, 0, 0.05)",
  },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2 },
});

function SwitchToggle({ value }: { value: boolean }) {
  const { colors } = useColors();
  const { bgInput80: off, primary: on, background } = colors;
  const progress = useProgress(value ? 1 : 0, SLIDE);

  // With gamma 1 the red, green and blue values are blended directly, so halfway is their plain
  // average.
  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, on], "RGB", { gamma: 1 }),
  }));
  const thumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: progress.get() * THUMB_TRAVEL }],
  }));

  return (
    <Animated.View style={[switchToggleStyles.track, keepsColors, trackStyle]}>
      <Animated.View style={[switchToggleStyles.thumb, { backgroundColor: background }, thumbStyle]} />
    </Animated.View>
  );
}

/**
 * `children` is left out because the row builds its own content, and `style` is narrowed to a
 * plain style because it goes into an array, where a function wouldn't be called.
 */
export type SwitchProps = Omit<PressableProps, "children" | "style" | "disabled"> & {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  label?: string;
  description?: string;
  disabled?: boolean;
  variant?: "plain" | "card";
  /** The toggle's side. */
  direction?: "right" | "left";
  style?: StyleProp<ViewStyle>;
};

/**
 * The toggle is the last child, so `row-reverse` puts it on the left; `flex-end` then packs the
 * row towards the left edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing[3] },
  left: { flexDirection: "row-reverse", justifyContent: "flex-end" },
  card: { padding: spacing[4], borderRadius: borderRadius.lg, borderWidth: borderWidth[100] },
  disabled: { opacity: 0.5 },
  text: { flex: 1, gap: spacing[1.5] },
});

export function Switch({
  value = false,
  onValueChange,
  label,
  description,
  disabled = false,
  variant = "plain",
  direction = "right",
  style,
  ...props
}: SwitchProps) {
  const { colors } = useColors();
  const card = { backgroundColor: colors.card, borderColor: value ? colors.lineGray3 : colors.border };
  // `props` is spread last and replaces what stands before it: a caller that passes `onPress`
  // takes over the press, and `onValueChange` is no longer called by it.
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={value}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={[
        styles.row,
        direction === "left" && styles.left,
        variant === "card" && [styles.card, card],
        disabled && styles.disabled,
        style,
      ]}
      {...props}
    >
      {(label || description) && (
        <View style={styles.text}>
          {label ? (
            <Typo size="sm" weight="medium" leading="none" fontColor="foreground">
              {label}
            </Typo>
          ) : null}
          {description ? (
            <Typo size="xs" leading="none" fontColor="mutedForeground">
              {description}
            </Typo>
          ) : null}
        </View>
      )}
      <SwitchToggle value={value} />
    </Pressable>
  );
}
