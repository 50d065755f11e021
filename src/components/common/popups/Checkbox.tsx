/*
 * Draws a square checkbox whose state lives in the parent: a press calls onPress, and the tick
 * follows the checked prop.
 */
import Check from "lucide-react-native/icons/check";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = {
  size?: keyof typeof SIZES;
  checked: boolean;
  disabled?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
};

const SIZES = { large: 24, medium: 20, small: 18 } as const;

/**
 * The veil starts at -1 because absolute children are measured from inside the border, which is 1
 * wide and has to be covered too.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 4 },
  bordered: { borderWidth: 1 },
  veil: { position: "absolute", top: -1, left: -1, opacity: 0.08 },
});

/** The checkbox of dialogs. Most screens use `design/Checkbox`. */
export function Checkbox({ size = "medium", checked, disabled = false, onPress, accessibilityLabel }: Props) {
  const { colors } = useColors();
  const side = SIZES[size];
  const square = { width: side, height: side };
  const border = [styles.bordered, { borderColor: colors.lineGray3 }];
  // A disabled box keeps its border and shows no tick, while aria-checked still reports the
  // checked prop.
  const isMarked = checked && !disabled;

  // hitSlop adds 8 on each side, so the medium box of 20 reacts across 36.
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={[
        styles.box,
        square,
        { backgroundColor: isMarked ? colors.primary : colors.card },
        !isMarked && border,
      ]}
    >
      {isMarked && (
        <ThemedIcon color="card" width={side}>
          <Check />
        </ThemedIcon>
      )}
      {disabled && (
        <View style={[styles.box, styles.veil, square, border, { backgroundColor: colors.hover }]} />
      )}
    </Pressable>
  );
}
