import type { ReactNode } from "react";
import { ThemeProvider as DesignThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { type AppTheme, ThemeProvider } from "./ThemeProvider";

/** Pins everything below it to one theme, the design system's colours too. */
export const ForcedTheme = ({ theme, children }: { theme: AppTheme; children?: ReactNode }) => (
  <ThemeProvider forceTheme={theme}>
    <DesignThemeProvider mode={theme}>{children}</DesignThemeProvider>
  </ThemeProvider>
);
