import { useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import { getColorTokens } from "@/components/common/design/tokens/colors";
import { type ColorValue, resolveColorValue } from "@/components/common/design/utils/colors";

const createColors = (isDark: boolean) => ({
  colors: getColorTokens(isDark ? "dark" : "light"),
  isDark,
  resolveColor: (value: ColorValue) => resolveColorValue(value, isDark),
});

// Created once: components compare them by identity.
const lightColors = createColors(false);
const darkColors = createColors(true);

/** The theme's tokens, or those of the mode given by `isDark`. */
export function useColors(isDark?: boolean) {
  const theme = useThemeSafe();
  return (isDark ?? theme?.isDark ?? false) ? darkColors : lightColors;
}
