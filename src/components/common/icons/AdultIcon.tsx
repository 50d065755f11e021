import Svg, { Path, type SvgProps } from "react-native-svg";

/** The number 19: for adults only. */
export const AdultIcon = ({ color = "currentColor", ...props }: SvgProps) => (
  <Svg {...props} viewBox="0 0 24 24">
    <Path
      fill="none"
      stroke={color}
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M4.5 8.2 7.8 6v12M19.2 9.8a3.8 3.8 0 1 0-7.6 0 3.8 3.8 0 1 0 7.6 0c0 4-1.6 6.9-4.8 8.2"
    />
  </Svg>
);
