/*
 * Decides between the light and the dark theme and provides it to the children, inside a view with
 * the background color. The `mode` prop wins over the stored choice, so the setters show no effect
 * while it is given.
 */
import { type ReactNode, useCallback, useMemo, useState } from "react";
import { useColorScheme } from "react-native";
import { View } from "@/components/common/design/View";
import { darkTheme, lightTheme, ThemeContext, type ThemeMode } from "./ThemeContext";

type Props = {
  children?: ReactNode;
  defaultMode?: ThemeMode;
  mode?: ThemeMode;
};

/** The theme of the design system. The user's preference: `theme/ThemeProvider`. */
export function ThemeProvider({ children, defaultMode = "system", mode }: Props) {
  const systemIsDark = useColorScheme() === "dark";
  const [chosen, setChosen] = useState({ mode: defaultMode, defaultMode });
  // A new default discards the user's choice. Setting state while rendering is fine here because
  // the condition is false on the next pass.
  if (chosen.defaultMode !== defaultMode) setChosen({ mode: defaultMode, defaultMode });

  const setTheme = useCallback((next: ThemeMode) => setChosen((current) => ({ ...current, mode: next })), []);
  const toggleTheme = useCallback(
    () =>
      setChosen((current) => {
        // Toggling starts from what is shown: "system" on a dark device becomes "light".
        const isDark = current.mode === "system" ? systemIsDark : current.mode === "dark";
        return { ...current, mode: isDark ? "light" : "dark" };
      }),
    [systemIsDark],
  );

  const effective = mode ?? chosen.mode;
  const isDark = effective === "system" ? systemIsDark : effective === "dark";
  const value = useMemo(
    () => ({ isDark, theme: isDark ? darkTheme : lightTheme, setTheme, toggleTheme }),
    [isDark, setTheme, toggleTheme],
  );

  return (
    <ThemeContext value={value}>
      <View flex bg="background">
        {children}
      </View>
    </ThemeContext>
  );
}
