import { useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import { getColorTokens } from "@/components/common/design/tokens/colors";
import { type ColorValue, resolveColorValue } from "@/components/common/design/utils/colors";

const createColors = (isDark: boolean) => ({
  colors: getColorTokens(isDark ? "dark" : "light"),
  isDark,
  resolveColor: (value: ColorValue) => resolveColorValue(value, isDark),
});

// Made once: components tell by identity that nothing changed.
const lightColors = createColors(false);
const darkColors = createColors(true);

/** The tokens of the theme in force, or of the mode that `isDark` asks for. */
export function useColors(isDark?: boolean) {
  const theme = useThemeSafe();
  return (isDark ?? theme?.isDark ?? false) ? darkColors : lightColors;
}
