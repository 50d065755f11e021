/*
 * Draws a plain line in a theme colour. `thickness` sets its height, or its width when `vertical`,
 * and stretching across the parent gives the length.
 */
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { useSpacingStyle } from "./hooks/useSpacingStyle";
import type { ColorValue } from "./utils/colors";
import type { SpacingProps } from "./utils/resolvers";
import { mergeStyles } from "./utils/styles";

export type DividerProps = SpacingProps & {
  /**
   * Stretching works on the parent's cross axis, so a vertical divider needs a row around it and a
   * horizontal one a column.
   */
  vertical?: boolean;
  color?: ColorValue;
  thickness?: number;
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const Divider = memo(function Divider({
  vertical = false,
  color = "border",
  thickness = 1,
  isDark,
  style,
  ...spacing
}: DividerProps) {
  const { resolveColor } = useColors(isDark);
  const spacingStyle = useSpacingStyle(spacing);
  return (
    <View
      accessibilityRole="none"
      style={mergeStyles<ViewStyle>(
        { flexShrink: 0, alignSelf: "stretch", backgroundColor: resolveColor(color) },
        vertical ? { width: thickness } : { height: thickness },
        spacingStyle,
        style,
      )}
    />
  );
});
