/*
 * Builds a text style from size, leading, weight, face and colour, and separately hands out the
 * theme's raw type scales.
 */
import { useMemo } from "react";
import type { TextStyle } from "react-native";
import { useTheme } from "@/components/common/design/theme/ThemeContext";
import {
  getTypoStyle,
  type TypoLeading,
  type TypoSize,
  type TypoWeight,
} from "@/components/common/design/tokens/typography";
import type { ColorValue } from "@/components/common/design/utils/colors";
import { getFaceStyle } from "@/platform/fonts";
import { useColors } from "./useColors";

export type TypographyOptions = {
  size?: TypoSize;
  leading?: TypoLeading;
  /**
   * `string & {}` accepts any string while editors still suggest the known weights.
   */
  weight?: TypoWeight | (string & {});
  fontColor?: ColorValue;
  isDark?: boolean;
  /** Replaces the font face of `weight`. */
  fontFamily?: string;
};

export function useTypographyStyle({
  size = "base",
  leading = "paragraph",
  weight = "regular",
  fontColor,
  isDark,
  fontFamily,
}: TypographyOptions = {}): TextStyle {
  const { resolveColor } = useColors(isDark);
  // The face is spread after the base style, so it overrides what `weight` chose. An empty
  // `fontFamily` or `fontColor` adds nothing, so no colour is set. `resolveColor` is one fixed
  // function per mode, so it makes the style rebuild when the mode changes and not on other
  // renders.
  return useMemo(() => {
    return {
      ...getTypoStyle(size, leading, weight),
      ...(fontFamily && getFaceStyle(fontFamily)),
      ...(fontColor && { color: resolveColor(fontColor) }),
    };
  }, [size, leading, weight, fontColor, fontFamily, resolveColor]);
}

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
