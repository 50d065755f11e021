/*
 * Builds the light and the dark theme from the design tokens and declares the context that carries
 * the active one. The themes share scales and typography and differ in `mode` and `colors`. The
 * provider puts one of them into the context together with its setters, and components read it
 * through the hooks.
 */
import { createContext, useContext } from "react";
import { darkColorTokens, lightColorTokens } from "@/components/common/design/tokens/colors";
import {
  animation,
  borderRadius,
  borderWidth,
  opacity,
  shadows,
  spacing,
  zIndex,
} from "@/components/common/design/tokens/scales";
import {
  fontSize,
  fontWeight,
  letterSpacing,
  lineHeightAbsolute,
  typography,
} from "@/components/common/design/tokens/typography";
import { createContextHook } from "@/lib/createContextHook";

const shared = {
  spacing,
  borderRadius,
  borderWidth,
  opacity,
  shadows,
  zIndex,
  animation,
  fontSize,
  fontWeight,
  letterSpacing,
  lineHeight: lineHeightAbsolute,
  typography,
};

/**
 * `as const` keeps `mode` a literal, so a check of `theme.mode` narrows `Theme` to one of the two.
 */
export const lightTheme = { ...shared, mode: "light", colors: lightColorTokens } as const;
export const darkTheme = { ...shared, mode: "dark", colors: darkColorTokens } as const;
type Theme = typeof lightTheme | typeof darkTheme;

/**
 * "system" is a choice, not a theme: it has to be resolved before `isDark` is set.
 */
export type ThemeMode = "light" | "dark" | "system";

export type ThemeContextValue = {
  isDark: boolean;
  theme: Theme;
  setTheme: (mode: ThemeMode) => void;
  toggleTheme: () => void;
};

/** Content rendered outside the provider has to provide this value again. */
export const ThemeContext = createContext<ThemeContextValue | null>(null);

export const useTheme = createContextHook(ThemeContext, "useTheme must be used within a ThemeProvider");

/** Returns null outside a provider. */
export const useThemeSafe = () => useContext(ThemeContext);
