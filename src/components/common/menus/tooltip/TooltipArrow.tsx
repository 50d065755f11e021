/*
 * Draws a small arrow that points down, in a colour resolved through the theme.
 */
import Svg, { Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ColorValue } from "@/components/common/design/utils/resolveColorValue";

/**
 * The flat edge lies at y 0 and the rounded tip near 9.5 of 12 units, so at size 20 the tip is
 * about 16 below the top.
 */
const ARROW = "M0 0H12L7.70749 8.4219C6.9562 9.89593 4.85259 9.89593 4.12978 8.4219L0 0Z";

export function TooltipArrow({ color, size = 20 }: { color: ColorValue; size?: number }) {
  const { resolveColor } = useColors();
  return (
    <Svg width={size} height={size} viewBox="0 0 12 12">
      <Path d={ARROW} fill={resolveColor(color)} />
    </Svg>
  );
}
