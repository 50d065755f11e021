/*
 * Turns layout and spacing props into one style object that keeps its identity while the values
 * stay the same. Spacing comes memoized from `useSpacingStyle`, and the layout part is built here
 * and merged with it.
 */
import { useMemo } from "react";
import type { ViewStyle } from "react-native";
import { useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import { addShadowUnits, buildLayoutStyle, type LayoutProps } from "@/components/common/design/utils/layout";
import type { SpacingProps } from "@/components/common/design/utils/resolvers";
import { useSpacingStyle } from "./useSpacingStyle";

const EMPTY: ViewStyle = Object.freeze({});

/** Returns the same object for equal props. */
export function useLayoutStyle(props: LayoutProps & SpacingProps): ViewStyle {
  const { row, col, justify, items, rounded, border, borderColor, bg, flex, shadow, width, height } = props;
  const theme = useThemeSafe();
  // The prop wins over the theme, and light is used when neither gives a mode.
  const isDark = props.isDark ?? theme?.isDark ?? false;
  const spacing = useSpacingStyle(props);
  return useMemo(() => {
    const layout = buildLayoutStyle({
      row,
      col,
      justify,
      items,
      rounded,
      border,
      borderColor,
      bg,
      isDark,
      flex,
      shadow,
      width,
      height,
    });
    // Runs before the merge and touches string shadows only; another form of `boxShadow` stays as
    // built.
    if (typeof layout?.boxShadow === "string") layout.boxShadow = addShadowUnits(layout.boxShadow);
    // Spacing is spread last, so it wins where both set the same key.
    if (layout) return { ...layout, ...spacing };
    // The shared frozen object spares components without such props a new style each.
    return Object.keys(spacing).length ? spacing : EMPTY;
  }, [
    row,
    col,
    justify,
    items,
    rounded,
    border,
    borderColor,
    bg,
    isDark,
    flex,
    shadow,
    width,
    height,
    spacing,
  ]);
}
