/*
 * Sits between the app's own theme context and the design system's provider. The design system
 * gets the resolved theme, while the system UI gets the raw preference.
 */
import { type ReactNode, useEffect } from "react";
import { darkTheme, lightTheme } from "@/components/common/design/theme/ThemeContext";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { useThemeContext } from "@/components/common/theme/ThemeProvider";
import { setSystemTheme, setWindowColor } from "@/platform/systemUi";

/** Applies the app's theme to the design system, the system UI and the window. */
export function DS4ThemeBridge({ children }: { children: ReactNode }) {
  const { theme, themePreference } = useThemeContext();
  const { background } = (theme === "dark" ? darkTheme : lightTheme).colors;
  // The preference may be "system"; passing the resolved theme instead would pin the phone's
  // current scheme and stop the app from following later changes.
  useEffect(() => setSystemTheme(themePreference), [themePreference]);
  useEffect(() => setWindowColor(background), [background]);
  return <ThemeProvider mode={theme}>{children}</ThemeProvider>;
}
