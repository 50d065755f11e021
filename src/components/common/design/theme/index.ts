export {
  animation,
  borderRadius,
  borderWidth,
  opacity,
  shadows,
  sizes,
  spacing,
  zIndex,
} from "@/components/common/design/tokens/scales";
export { darkTheme, lightTheme, ThemeContext, useTheme, useThemeSafe } from "./ThemeContext";
export { ThemeProvider } from "./ThemeProvider";
