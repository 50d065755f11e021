import Svg, { Path, type SvgProps } from "react-native-svg";

/** The app's coin, a pebble with a glint. */
export const PebbitIcon = ({ color = "#FF4432", ...props }: SvgProps) => (
  <Svg viewBox="0 0 16 16" {...props}>
    <Path
      fill={color}
      d="M9.1 2.2c3.4 0 5.6 2.6 5.6 5.9 0 3.4-2.9 5.7-6.9 5.7S1.3 12 1.3 9c0-3.3 3.7-6.8 7.8-6.8Z"
    />
    <Path
      d="M4.3 7.9c.8-1.6 2.3-2.7 4-2.9"
      fill="none"
      stroke="#fff"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeOpacity={0.85}
    />
  </Svg>
);
