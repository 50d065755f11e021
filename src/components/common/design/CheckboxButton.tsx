/*
 * Draws the checkbox box, its text and the pressable row that holds them. The row takes the press
 * and carries the accessibility state, while the box only displays what it is given. The row has
 * no state either: it calls `onPress`, and the caller decides on the next `checked`. A checked
 * value may also be "intermediate", which shows a minus and is announced as "mixed".
 */
import Check from "lucide-react-native/icons/check";
import Minus from "lucide-react-native/icons/minus";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { Pressable } from "./Pressable";
import { ThemedIcon } from "./ThemedIcon";
import { Typo } from "./Typo";
import type { ColorToken } from "./tokens/colors";
import { borderRadius, sizes, spacing } from "./tokens/scales";
import { keepsColors } from "./utils/colors";

/** "intermediate": some of the options are selected. */
export type CheckedValue = boolean | "intermediate";

/**
 * "intermediate" must be tested first, because as a non-empty string it would otherwise pass for
 * checked.
 */
function toState(checked?: CheckedValue): "checked" | "intermediate" | "unchecked" {
  if (checked === "intermediate") return "intermediate";
  return checked ? "checked" : "unchecked";
}

export type CheckboxButtonProps = { checked?: CheckedValue; disabled?: boolean };

/**
 * The missing mark of `unchecked` also serves as a flag: without a mark the box is drawn empty
 * with a border, with one it is filled.
 */
const MARKS = { checked: Check, intermediate: Minus, unchecked: undefined } as const;

const checkboxButtonStyles = StyleSheet.create({
  box: {
    width: sizes[4],
    height: sizes[4],
    borderRadius: borderRadius.s,
    alignItems: "center",
    justifyContent: "center",
  },
  disabled: { opacity: 0.5 },
});

/** The box without press handling. */
export function CheckboxButton({ checked = false, disabled = false }: CheckboxButtonProps) {
  const { colors } = useColors();
  // Decides both the fill and the icon, so the two can't disagree.
  const mark = MARKS[toState(checked)];
  return (
    <View
      style={[
        checkboxButtonStyles.box,
        keepsColors,
        mark
          ? { backgroundColor: colors.primary }
          : { backgroundColor: colors.background, borderWidth: 1, borderColor: colors.border },
        disabled && checkboxButtonStyles.disabled,
      ]}
    >
      {mark && (
        <ThemedIcon icon={mark} size={sizes[4]} strokeWidth={3} colorValue={colors.primaryForeground} />
      )}
    </View>
  );
}

type CheckboxTextProps = {
  label?: string;
  description?: string;
  destructive?: boolean;
  style: StyleProp<ViewStyle>;
};

const checkboxTextStyles = StyleSheet.create({ column: { gap: spacing[1] } });

/**
 * An empty or missing label or description becomes null, so it takes up no gap in the column and
 * leaves no bare string in the view.
 */
export const CheckboxText = ({ label, description, destructive, style }: CheckboxTextProps) => (
  <View style={[checkboxTextStyles.column, style]}>
    {label ? (
      <Typo size="sm" weight="medium" leading="none" fontColor={destructive ? "destructive" : "foreground"}>
        {label}
      </Typo>
    ) : null}
    {description ? (
      <Typo size="sm" fontColor="mutedForeground">
        {description}
      </Typo>
    ) : null}
  </View>
);

/**
 * "card" adds padding and a border around the row. "plain" has neither and enlarges its touch area
 * instead.
 */
export type CheckboxVariant = "plain" | "card";

type CheckboxRowProps = {
  checked: CheckedValue;
  disabled: boolean;
  variant: CheckboxVariant;
  destructive?: boolean;
  /**
   * Only announced, not shown; the visible text comes in as `children`.
   */
  label?: string;
  onPress: () => void;
  children?: ReactNode;
};

/** Larger areas would overlap the next row. */
const PLAIN_SLOP = { top: 6, bottom: 6, left: 12, right: 12 };

const checkboxRowStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: spacing[2] },
  card: {
    // At least as wide as its text, also in a wrapping row.
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: "auto",
    padding: spacing[4],
    borderWidth: 1,
    borderRadius: borderRadius.lg,
  },
  disabled: { opacity: 0.5 },
});

/**
 * The order matters: a destructive row keeps its colour whether on, off or disabled. Otherwise an
 * unchecked row has the normal border, disabled or not, and only a checked one tells the two
 * apart: "lineGray2" when disabled, "lineGray3" when not.
 */
function getBorder(isOn: boolean, isDisabled: boolean, isDestructive: boolean): ColorToken {
  if (isDestructive) return "destructive";
  if (!isOn) return "border";
  return isDisabled ? "lineGray2" : "lineGray3";
}

/** Shared by `Checkbox` and `CheckboxItem`. */
export function CheckboxRow({
  checked,
  disabled,
  variant,
  destructive = false,
  label,
  onPress,
  children,
}: CheckboxRowProps) {
  const { colors } = useColors();
  // Comparing with false makes "intermediate" count as on, so a partly selected card gets the same
  // border as a checked one. A plain row doesn't use the colour.
  const borderColor = colors[getBorder(checked !== false, disabled, destructive)];
  // The whole row is one checkbox, so a press on the text works like a press on the box.
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={checked === "intermediate" ? "mixed" : checked}
      disabled={disabled}
      hitSlop={variant === "plain" ? PLAIN_SLOP : undefined}
      onPress={onPress}
      style={[
        checkboxRowStyles.row,
        variant === "card" && [checkboxRowStyles.card, { borderColor }],
        disabled && checkboxRowStyles.disabled,
      ]}
    >
      <CheckboxButton checked={checked} disabled={disabled} />
      {children}
    </Pressable>
  );
}
