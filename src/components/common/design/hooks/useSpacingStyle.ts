/*
 * Gives spacing as a style built from shorthand props, or as the theme's raw scale with a lookup.
 */
import { useMemo } from "react";
import type { ViewStyle } from "react-native";
import { useTheme } from "@/components/common/design/theme/ThemeContext";
import { applySpacingModifiers, type SpacingProps } from "@/components/common/design/utils/resolvers";

/** Returns the same object while the props are equal. */
export function useSpacingStyle({ gap, m, mt, mb, mh, mv, p, pt, pb, ph, pv }: SpacingProps): ViewStyle {
  // The dependencies name each prop because the props object itself is usually new on every
  // render. A prop added to the signature must go into the call and the list as well, or the style
  // goes stale.
  return useMemo(() => {
    const style: ViewStyle = {};
    applySpacingModifiers(style, { gap, m, mt, mb, mh, mv, p, pt, pb, ph, pv });
    return style;
  }, [gap, m, mt, mb, mh, mv, p, pt, pb, ph, pv]);
}

export function useSpacing() {
  const { spacing } = useTheme().theme;
  return useMemo(
    () => ({ spacing, getSpacing: (step: keyof typeof spacing): number | undefined => spacing[step] }),
    [spacing],
  );
}
