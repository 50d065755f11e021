/*
 * Draws the square of a checkbox from its checked value: a filled box with a tick or a minus, or
 * an empty box with a border. It holds no state and reacts to no press.
 */
import Check from "lucide-react-native/icons/check";
import Minus from "lucide-react-native/icons/minus";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { borderRadius, sizes } from "@/components/common/design/tokens/scales";
import { keepsColors } from "@/components/common/design/utils/keepsColors";
import { type CheckedValue, toState } from "./toState";

export type CheckboxButtonProps = { checked?: CheckedValue; disabled?: boolean };

/**
 * Undefined for "unchecked" does double duty: it leaves out the icon and selects the bordered
 * look.
 */
const MARKS = { checked: Check, intermediate: Minus, unchecked: undefined } as const;

const styles = StyleSheet.create({
  box: {
    width: sizes[4],
    height: sizes[4],
    borderRadius: borderRadius.s,
    alignItems: "center",
    justifyContent: "center",
  },
  disabled: { opacity: 0.5 },
});

/** The box alone: whoever places it handles the presses. */
export function CheckboxButton({ checked = false, disabled = false }: CheckboxButtonProps) {
  const { colors } = useColors();
  // `toState` turns true, false and "intermediate" into the keys of `MARKS`, so a partial choice
  // is filled like a full one.
  const mark = MARKS[toState(checked)];
  return (
    <View
      style={[
        styles.box,
        keepsColors,
        mark
          ? { backgroundColor: colors.primary }
          : { backgroundColor: colors.background, borderWidth: 1, borderColor: colors.border },
        disabled && styles.disabled,
      ]}
    >
      {mark && (
        <ThemedIcon icon={mark} size={sizes[4]} strokeWidth={3} colorValue={colors.primaryForeground} />
      )}
    </View>
  );
}
