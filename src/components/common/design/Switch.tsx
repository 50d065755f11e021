import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { Pressable, type PressableProps } from "./Pressable";
import { SwitchToggle } from "./switch/SwitchToggle";
import { Typo } from "./Typo";
import { borderRadius, borderWidth, spacing } from "./tokens/scales";

export type SwitchProps = Omit<PressableProps, "children" | "style" | "disabled"> & {
  /** The caller keeps it. */
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  label?: string;
  description?: string;
  disabled?: boolean;
  variant?: "plain" | "card";
  /** The side on which the track sits. */
  direction?: "right" | "left";
  style?: StyleProp<ViewStyle>;
};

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
