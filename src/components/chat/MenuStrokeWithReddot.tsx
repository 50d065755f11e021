/*
 * Draws three menu lines with a red dot at the top right, whose ring ends at 15.5 + 3.25 + 0.75 =
 * 19.5, just inside the 20-unit box.
 */
import Svg, { Circle, Path } from "react-native-svg";

type Props = { color?: string; size?: number; strokeColor?: string };

/** A menu behind which something new waits. */
export const MenuStrokeWithReddot = ({ color, size = 20, strokeColor = "white" }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 20 20" fill="none">
    <Path d="M3 5h14M3 10h14M3 15h14" stroke={color} strokeWidth={1.7} strokeLinecap="round" />
    <Circle cx={15.5} cy={4.5} r={3.25} fill="#FF4432" stroke={strokeColor} strokeWidth={1.5} />
  </Svg>
);
