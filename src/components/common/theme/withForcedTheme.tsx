import type { ComponentType } from "react";
import { type AppTheme, ThemeProvider } from "./ThemeProvider";

/** Pins a component and all below it to one theme. */
export function withForcedTheme<Props extends object>(theme: AppTheme, Component: ComponentType<Props>) {
  return function WithDarkTheme(props: Props) {
    return (
      <ThemeProvider forceTheme={theme}>
        <Component {...props} />
      </ThemeProvider>
    );
  };
}
