/*
 * Draws the round mark of a radio button from three flags, with no state and no press handling of
 * its own. Theme colours become a border, an optional focus glow and the inner dot.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { withOpacity } from "@/components/common/design/utils/colors";
import { keepsColors } from "@/components/common/design/utils/keepsColors";

export type RadioToggleProps = { checked: boolean; disabled?: boolean; focused?: boolean };

/**
 * Each radius is half the size, which makes both shapes circles. Inside the border of 1 a width of
 * 14 remains, so the centred dot of 8 has 3 free on either side.
 */
const styles = StyleSheet.create({
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

/** The mark alone: whoever places it handles the presses. */
export function RadioToggle({ checked, disabled = false, focused = false }: RadioToggleProps) {
  const { colors } = useColors();
  const isGlowing = focused && !disabled;
  // Matters for an unchecked mark only: a checked one keeps brandStroke even with focus, and there
  // the glow alone shows the focus.
  const uncheckedBorder = isGlowing ? colors.ring : colors.border;
  const glow = checked ? withOpacity(colors.brand, 0.4) : withOpacity(colors.ring, 0.5);
  return (
    <View
      style={[
        styles.circle,
        keepsColors,
        {
          backgroundColor: colors.bgInput30,
          borderColor: checked ? colors.brandStroke : uncheckedBorder,
          boxShadow: isGlowing ? `0px 0px 3px ${glow}` : undefined,
        },
      ]}
    >
      {checked && <View style={[styles.dot, { backgroundColor: colors.brand }]} />}
    </View>
  );
}
