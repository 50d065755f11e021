import Check from "lucide-react-native/icons/check";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";

const DIAMETERS = { large: 24, medium: 20, small: 18 } as const;

export type CircleMarkProps = { checked: boolean; size?: keyof typeof DIAMETERS; disabled?: boolean };

const styles = StyleSheet.create({
  circle: { alignItems: "center", justifyContent: "center" },
  veil: { position: "absolute", top: -1, right: -1, opacity: 0.08 },
});

/** A round checkbox without press handling. */
export function CircleMark({ checked, size = "medium", disabled = false }: CircleMarkProps) {
  const { colors } = useColors();
  const diameter = DIAMETERS[size];
  const isFilled = checked && !disabled;
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  const line = { borderWidth: 1, borderColor: colors.lineGray3 };
  return (
    <View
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
    </View>
  );
}

type Props = CircleMarkProps & { onPress?: () => void; accessibilityLabel?: string };

export const CircleCheckbox = ({ onPress, accessibilityLabel, ...mark }: Props) => (
  <Pressable
    disabled={mark.disabled}
    onPress={onPress}
    hitSlop={hitSlop.small}
    accessibilityRole="checkbox"
    aria-checked={mark.checked}
    accessibilityLabel={accessibilityLabel}
  >
    <CircleMark {...mark} />
  </Pressable>
);
