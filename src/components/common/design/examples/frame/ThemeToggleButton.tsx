import { Pressable, StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { getFrameColors } from "./getFrameColors";

type Props = { currentTheme: "light" | "dark"; onToggle: () => void };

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
});

/** Names the theme that is on. */
export function ThemeToggleButton({ currentTheme, onToggle }: Props) {
  const isDark = currentTheme === "dark";
  const { toggle, dot } = getFrameColors(isDark);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onToggle}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: toggle.background, borderColor: toggle.border, opacity: pressed ? 0.7 : 1 },
      ]}
    >
      <View style={[styles.dot, dot]} />
      <Typo size="sm" weight="medium" leading="none" style={{ color: toggle.text }}>
        {isDark ? "Dark Mode" : "Light Mode"}
      </Typo>
    </Pressable>
  );
}
