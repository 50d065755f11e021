import Svg, { Circle, Path, type SvgProps } from "react-native-svg";

/** The number 19: for adults only. */
export const AdultIcon = ({ color = "currentColor", ...props }: SvgProps) => (
  <Svg {...props} viewBox="0 0 24 24" fill="none" stroke={color} strokeWidth={2.6} strokeLinecap="round">
    <Path d="M4.5 8.2 7.8 6v12" strokeLinejoin="round" />
    <Circle cx={15.4} cy={9.8} r={3.8} />
    <Path d="M19.2 9.8c0 4-1.6 6.9-4.8 8.2" />
  </Svg>
);
