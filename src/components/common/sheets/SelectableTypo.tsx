/*
 * Shows text that the user can select, with size, line height, weight and colour taken from design
 * tokens.
 */
import { Text, type TextProps, type TextStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import {
  getTypoStyle,
  type TypoLeading,
  type TypoSize,
  type TypoWeight,
} from "@/components/common/design/tokens/typography";

/**
 * `style` is left out because the remaining props are spread after the computed style, and a
 * passed one would replace it whole.
 */
export type SelectableTypoProps = Omit<TextProps, "style"> & {
  size?: TypoSize;
  leading?: TypoLeading;
  weight?: TypoWeight;
  fontColor?: ColorToken;
  color?: ColorToken;
  flex?: TextStyle["flex"];
};

/**
 * `fontColor` falls back to `color`, so either name works alone and `fontColor` wins when both are
 * given.
 */
export function SelectableTypo({
  size = "base",
  leading = "paragraph",
  weight = "regular",
  color = "primary",
  fontColor = color,
  flex,
  ...props
}: SelectableTypoProps) {
  const { colors } = useColors();
  return (
    <Text
      selectable
      allowFontScaling={false}
      style={[
        getTypoStyle(size, leading, weight),
        { color: colors[fontColor], flex, includeFontPadding: false },
      ]}
      {...props}
    />
  );
}

export default SelectableTypo;
