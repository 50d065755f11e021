import type { ComponentType, ReactNode } from "react";
import { ThemeProvider as DesignThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { type AppTheme, ThemeProvider } from "./ThemeProvider";

/** Also applies to the design system. */
export const ForcedTheme = ({ theme, children }: { theme: AppTheme; children?: ReactNode }) => (
  <ThemeProvider forceTheme={theme}>
    <DesignThemeProvider mode={theme}>{children}</DesignThemeProvider>
  </ThemeProvider>
);

export function withForcedTheme<Props extends object>(theme: AppTheme, Component: ComponentType<Props>) {
  return function WithDarkTheme(props: Props) {
    return (
      <ForcedTheme theme={theme}>
        <Component {...props} />
      </ForcedTheme>
    );
  };
}
