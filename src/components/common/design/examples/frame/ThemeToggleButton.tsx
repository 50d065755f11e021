/*
 * Draws a button with a dot and the name of the current mode, and leaves the switching to its
 * caller. `currentTheme` picks the frame palette and the label, and a press does no more than call
 * `onToggle`. No mode is stored here, so the label changes once the caller passes the other value.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { getFrameColors } from "./getFrameColors";

export type ToggleLook = "outlined" | "filled";

type Props = { currentTheme: "light" | "dark"; onToggle: () => void; look?: ToggleLook };

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
    borderWidth: 1,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  filled: { borderWidth: 0, paddingHorizontal: 12, paddingVertical: 8 },
  largeDot: { width: 12, height: 12, borderRadius: 6, borderWidth: 0 },
});

/** Names the theme that is on. */
export function ThemeToggleButton({ currentTheme, onToggle, look = "outlined" }: Props) {
  const isDark = currentTheme === "dark";
  const { toggle, dot } = getFrameColors(isDark);
  // The filled entries come last in each style array because later entries win. They take the
  // border from 1 to 0, the padding from 16/10 to 12/8 and the dot from 10 to 12.
  const isFilled = look === "filled";
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onToggle}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: toggle.background, borderColor: toggle.border, opacity: pressed ? 0.7 : 1 },
        isFilled && styles.filled,
      ]}
    >
      <View style={[styles.dot, dot, isFilled && [styles.largeDot, { backgroundColor: toggle.text }]]} />
      <Typo
        size="sm"
        weight="medium"
        leading="none"
        style={[{ color: toggle.text }, isFilled && { fontSize: 13 }]}
      >
        {isDark ? "Dark Mode" : "Light Mode"}
      </Typo>
    </Pressable>
  );
}
