/*
 * Gives the theme's spacing scale and a lookup by step, in an object that stays the same until the
 * scale changes.
 */
import { useMemo } from "react";
import { useTheme } from "@/components/common/design/theme/ThemeContext";

export function useSpacing() {
  const { spacing } = useTheme().theme;
  return useMemo(
    () => ({ spacing, getSpacing: (step: keyof typeof spacing): number | undefined => spacing[step] }),
    [spacing],
  );
}
