/*
 * Draws a blue button that fades while pressed and calls the given handler. Its colours are fixed,
 * so it looks the same in both themes, and it sizes itself to its label.
 */
import { Pressable, StyleSheet, Text } from "react-native";

const styles = StyleSheet.create({
  button: {
    alignSelf: "flex-start",
    marginBottom: 8,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: "#3D9EFF",
  },
  pressed: { opacity: 0.7 },
  label: { color: "#FFFFFF", fontSize: 14, fontWeight: "600" },
});

export const DemoButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);
