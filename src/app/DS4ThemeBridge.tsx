import type { ReactNode } from "react";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { useThemeContext } from "@/components/common/theme/ThemeProvider";

/** Keeps the design system's theme equal to the app's. */
export function DS4ThemeBridge({ children }: { children: ReactNode }) {
  const { theme } = useThemeContext();
  return <ThemeProvider mode={theme}>{children}</ThemeProvider>;
}
