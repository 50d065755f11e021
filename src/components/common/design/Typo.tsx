/*
 * Renders text whose style is merged from typography tokens, spacing props, a few text shorthands
 * and the caller's style, in that order. Hooks turn the tokens into style objects, the merge is
 * memoised, and the remaining props go to the native `Text`.
 */
import { memo, type Ref, useMemo } from "react";
import { Platform, Text, type TextProps, type TextStyle } from "react-native";
import { useSpacingStyle } from "./hooks/useSpacingStyle";
import { type TypographyOptions, useTypographyStyle } from "./hooks/useTypographyStyle";
import { SPACING_KEYS, type SpacingProps } from "./utils/resolvers";
import { mergeStyles } from "./utils/styles";

export type TypoProps = TextProps &
  TypographyOptions &
  SpacingProps &
  Pick<TextStyle, "flex" | "textAlign" | "textDecorationLine"> & { ref?: Ref<Text> };

const ANDROID_STYLE = Platform.OS === "android" && { includeFontPadding: false };

const withoutSpacing = (props: object) =>
  Object.fromEntries(Object.entries(props).filter(([name]) => !(name in SPACING_KEYS)));

export const Typo = memo(function Typo({
  size,
  leading,
  weight,
  fontColor = "primary",
  isDark,
  fontFamily,
  textAlign,
  textDecorationLine,
  flex,
  style,
  ...props
}: TypoProps) {
  const textStyle = useTypographyStyle({ size, leading, weight, fontColor, isDark, fontFamily });
  const spacingStyle = useSpacingStyle(props);
  // `flex` is compared with undefined so that 0 still counts. An inline `style` object is new on
  // each render and makes the merge run again.
  const finalStyle = useMemo(
    () =>
      mergeStyles<TextStyle>(
        textStyle,
        spacingStyle,
        flex !== undefined && { flex },
        textAlign && { textAlign },
        textDecorationLine && { textDecorationLine },
        style,
        ANDROID_STYLE,
      ),
    [textStyle, spacingStyle, flex, textAlign, textDecorationLine, style],
  );
  // The remaining props come last, so a caller can turn font scaling back on, whereas `style` was
  // taken out above and can't replace the merged one.
  return (
    <Text
      allowFontScaling={false}
      lineBreakStrategyIOS="hangul-word"
      suppressHighlighting
      style={finalStyle}
      {...withoutSpacing(props)}
    />
  );
});

export default Typo;
