import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { borderRadius, spacing } from "@/components/common/design/tokens/scales";
import { CheckboxButton } from "./CheckboxButton";
import type { CheckedValue } from "./toState";

export type CheckboxVariant = "plain" | "card";

type Props = {
  checked: CheckedValue;
  disabled: boolean;
  variant: CheckboxVariant;
  destructive?: boolean;
  label?: string;
  onPress: () => void;
  children?: ReactNode;
};

/** Rows without a card are as low as their text. More would reach into the next row. */
const PLAIN_SLOP = { top: 6, bottom: 6, left: 12, right: 12 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: spacing[2] },
  card: {
    // As large as its text at least, in a column and in a line that wraps.
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: "auto",
    padding: spacing[4],
    borderWidth: 1,
    borderRadius: borderRadius.lg,
  },
  disabled: { opacity: 0.5 },
});

function getBorder(isOn: boolean, isDisabled: boolean, isDestructive: boolean): ColorToken {
  if (isDestructive) return "destructive";
  if (!isOn) return "border";
  return isDisabled ? "lineGray2" : "lineGray3";
}

/** What a checkbox alone and a checkbox of a group have in common. */
export function CheckboxRow({
  checked,
  disabled,
  variant,
  destructive = false,
  label,
  onPress,
  children,
}: Props) {
  const { colors } = useColors();
  const borderColor = colors[getBorder(checked !== false, disabled, destructive)];
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={checked === "intermediate" ? "mixed" : checked}
      disabled={disabled}
      hitSlop={variant === "plain" ? PLAIN_SLOP : undefined}
      onPress={onPress}
      style={[styles.row, variant === "card" && [styles.card, { borderColor }], disabled && styles.disabled]}
    >
      <CheckboxButton checked={checked} disabled={disabled} />
      {children}
    </Pressable>
  );
}
