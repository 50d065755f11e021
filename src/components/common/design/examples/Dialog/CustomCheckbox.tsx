/*
 * Draws a labelled checkbox with fixed colours for dark ground. It keeps no state: the owner
 * passes `checked` and must flip it in `onToggle`, otherwise a press changes nothing but the brief
 * fade.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";

type Props = { label: string; checked: boolean; onToggle: () => void };

/**
 * `checked` comes after `box` in the style array, so it replaces the border and fill while the
 * size stays the same.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  pressed: { opacity: 0.7 },
  box: {
    width: 16,
    height: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    borderWidth: 1,
    borderColor: "rgba(255, 255, 255, 0.2)",
    backgroundColor: "#0A0A0A",
  },
  checked: { borderColor: "#FAFAFA", backgroundColor: "#FAFAFA" },
  mark: { color: "#171717", fontSize: 10, fontWeight: "700" },
  label: { color: "#FAFAFA", fontSize: 14, fontWeight: "500" },
});

/** A box of a dialog's own content, for dark ground. */
export const CustomCheckbox = ({ label, checked, onToggle }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={checked}
    onPress={onToggle}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={[styles.box, checked && styles.checked]}>
      {checked && <Text style={styles.mark}>✓</Text>}
    </View>
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);
