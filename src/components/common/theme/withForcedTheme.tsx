import type { ComponentType } from "react";
import { ForcedTheme } from "./ForcedTheme";
import type { AppTheme } from "./ThemeProvider";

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
