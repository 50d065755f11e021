import type { ComponentType, ReactNode } from "react";
import { ThemeProvider as DesignThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { type AppTheme, ThemeProvider } from "./ThemeProvider";

/** Pins everything below it to one theme, the design system's colours too. */
export const ForcedTheme = ({ theme, children }: { theme: AppTheme; children?: ReactNode }) => (
  <ThemeProvider forceTheme={theme}>
    <DesignThemeProvider mode={theme}>{children}</DesignThemeProvider>
  </ThemeProvider>
);

/** Pins a component and all below it to one theme. */
export function withForcedTheme<Props extends object>(theme: AppTheme, Component: ComponentType<Props>) {
  return function WithDarkTheme(props: Props) {
    return (
      <ForcedTheme theme={theme}>
        <Component {...props} />
      </ForcedTheme>
    );
  };
}
