/*
 * Gives the theme's type scales and a lookup of named text styles, in an object that stays the
 * same until one of those scales changes.
 */
import { useMemo } from "react";
import { useTheme } from "@/components/common/design/theme/ThemeContext";

export function useTypography() {
  const { fontSize, fontWeight, letterSpacing, lineHeight, typography } = useTheme().theme;
  return useMemo(
    () => ({
      fontSize,
      fontWeight,
      letterSpacing,
      lineHeight,
      typography,
      getTextStyle: (name: keyof typeof typography) => typography[name],
    }),
    [fontSize, fontWeight, letterSpacing, lineHeight, typography],
  );
}
