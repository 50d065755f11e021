/*
 * Builds the React Navigation theme from the library's dark or light defaults, replacing only the
 * background colour.
 */
import { DarkTheme, DefaultTheme } from "@react-navigation/native";
import { useMemo } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";

/** The navigators' own colours. */
export function useNavigationTheme() {
  const { colors, isDark } = useColors();
  // Keeps the same object until the colours change.
  return useMemo(() => {
    const base = isDark ? DarkTheme : DefaultTheme;
    return { ...base, colors: { ...base.colors, background: colors.background } };
  }, [colors, isDark]);
}
