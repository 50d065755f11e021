/*
 * Provides the scrolling page for showcases, with an optional theme button above the content. It
 * holds no theme state: isDark comes in, and presses go back out through onToggleTheme.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ExampleContentProps } from "./createExampleScreen";
import { getFrameColors } from "./getFrameColors";
import { ThemeToggleButton, type ToggleLook } from "./ThemeToggleButton";

/**
 * `atStart` overrides the centring and the bottom margin of `toggle`, so it has to come after it
 * in the style array.
 */
const styles = StyleSheet.create({
  full: { flex: 1 },
  content: { padding: 20, paddingBottom: 100 },
  toggle: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 12, marginBottom: 24 },
  atStart: { justifyContent: "flex-start", marginBottom: 16 },
});

type Props = ExampleContentProps & {
  /**
   * "filled" also moves the row to the start and cuts its lower margin from 24 to 16.
   */
  toggleLook?: ToggleLook;
  /** Stands beside the theme's button. */
  toggleNote?: ReactNode;
  children: ReactNode;
};

/** The page of a showcase: its sections below the theme's button. */
export function ExampleScroll({
  isDark,
  showThemeToggle,
  onToggleTheme,
  toggleLook,
  toggleNote,
  children,
}: Props) {
  // "handled" lets a button take a tap while the keyboard is open; by default the first tap would
  // just close the keyboard. The note is inside the toggle's condition, so it disappears along
  // with the button.
  return (
    <ScrollView
      style={[styles.full, { backgroundColor: getFrameColors(isDark).background }]}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {showThemeToggle && (
        <View style={[styles.toggle, toggleLook === "filled" && styles.atStart]}>
          <ThemeToggleButton
            currentTheme={isDark ? "dark" : "light"}
            onToggle={onToggleTheme}
            look={toggleLook}
          />
          {toggleNote}
        </View>
      )}
      {children}
    </ScrollView>
  );
}
