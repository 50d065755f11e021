/*
 * Draws a round radio button whose state belongs to the owner: a press only calls `onPress`, and
 * the dot appears once `selected` comes back true.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import type { ColorToken } from "@/components/common/design/tokens/colors";

export type RadioButtonProps = {
  selected: boolean;
  onPress: () => void;
  borderColor?: { selected?: ColorToken; unselected?: ColorToken };
  dotColor?: ColorToken;
  accessibilityLabel?: string;
};

/**
 * Added on each side of the circle: 18 + 2 × 10 makes the touch area 38 wide.
 */
const TOUCH_MARGIN = 10;

/**
 * The border of 1 leaves 16 inside the circle, so the centred dot of 10 has 3 around it.
 */
const styles = StyleSheet.create({
  circle: {
    width: 18,
    height: 18,
    borderRadius: 18,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  dot: { width: 10, height: 10, borderRadius: 10 },
});

export function RadioButton({
  selected,
  onPress,
  borderColor,
  dotColor = "primary",
  accessibilityLabel,
}: RadioButtonProps) {
  const { colors } = useColors();
  const unselectedBorder = borderColor?.unselected ?? "lineGray3";
  // With only `unselected` given, a selected button keeps that colour; with neither given, both
  // states use `lineGray3`.
  const border = selected ? (borderColor?.selected ?? unselectedBorder) : unselectedBorder;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={selected}
      hitSlop={TOUCH_MARGIN}
      onPress={onPress}
      style={[styles.circle, { backgroundColor: colors.card, borderColor: colors[border] }]}
    >
      {selected && <View style={[styles.dot, { backgroundColor: colors[dotColor] }]} />}
    </Pressable>
  );
}
