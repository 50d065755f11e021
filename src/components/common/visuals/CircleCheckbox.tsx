import Check from "lucide-react-native/icons/check";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";

const DIAMETERS = { large: 24, medium: 20, small: 18 } as const;

type Props = {
  checked: boolean;
  onPress?: () => void;
  size?: keyof typeof DIAMETERS;
  disabled?: boolean;
  accessibilityLabel?: string;
};

const styles = StyleSheet.create({
  circle: { alignItems: "center", justifyContent: "center" },
  veil: { position: "absolute", top: -1, right: -1, opacity: 0.08 },
});

/** The parent owns `checked`. */
export function CircleCheckbox({
  checked,
  onPress,
  size = "medium",
  disabled = false,
  accessibilityLabel,
}: Props) {
  const { colors } = useColors();
  const diameter = DIAMETERS[size];
  const isFilled = checked && !disabled;
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  const line = { borderWidth: 1, borderColor: colors.lineGray3 };
  return (
    <Pressable
      disabled={disabled}
      onPress={onPress}
      hitSlop={hitSlop.small}
      accessibilityRole="checkbox"
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      style={[
        styles.circle,
        circle,
        isFilled ? { backgroundColor: colors.brandStroke } : [line, { backgroundColor: colors.card }],
      ]}
    >
      {isFilled && (
        <ThemedIcon color="whiteAllMode" width={diameter}>
          <Check />
        </ThemedIcon>
      )}
      {disabled && <View style={[styles.veil, circle, line, { backgroundColor: colors.hover }]} />}
    </Pressable>
  );
}
