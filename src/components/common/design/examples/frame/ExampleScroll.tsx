import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ExampleContentProps } from "./createExampleScreen";
import { getFrameColors } from "./getFrameColors";
import { ThemeToggleButton } from "./ThemeToggleButton";

const styles = StyleSheet.create({
  full: { flex: 1 },
  content: { padding: 20, paddingBottom: 100 },
  toggle: { flexDirection: "row", justifyContent: "center", gap: 12, marginBottom: 24 },
});

/** The page of a showcase: its sections below the theme's button. */
export function ExampleScroll({
  isDark,
  showThemeToggle,
  onToggleTheme,
  children,
}: ExampleContentProps & { children: ReactNode }) {
  return (
    <ScrollView
      style={[styles.full, { backgroundColor: getFrameColors(isDark).background }]}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {showThemeToggle && (
        <View style={styles.toggle}>
          <ThemeToggleButton currentTheme={isDark ? "dark" : "light"} onToggle={onToggleTheme} />
        </View>
      )}
      {children}
    </ScrollView>
  );
}
