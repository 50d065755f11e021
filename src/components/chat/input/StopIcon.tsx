/*
 * Draws a rounded square, using `color` as its fill.
 */
import Svg, { Rect, type SvgProps } from "react-native-svg";

export const StopIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="0 0 20 20" {...props}>
    <Rect x={5} y={5} width={10} height={10} rx={2} fill={color} />
  </Svg>
);
