/*
 * Combines the design tokens into a light and a dark theme, which share everything but `mode` and
 * `colors`.
 */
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

export const lightTheme = { ...shared, mode: "light", colors: lightColorTokens } as const;
export const darkTheme = { ...shared, mode: "dark", colors: darkColorTokens } as const;
/**
 * The literal `mode` tells the two members apart, so checking it also narrows the type of
 * `colors`.
 */
export type Theme = typeof lightTheme | typeof darkTheme;
