import Svg, { Path, type SvgProps } from "react-native-svg";

export const AppleIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="0 0 20 20" {...props}>
    <Path
      fill={color}
      d="M13.3 1c.1 1.1-.3 2.1-.9 2.9-.7.8-1.7 1.3-2.7 1.3-.1-1 .4-2.1 1-2.8.7-.8 1.8-1.3 2.6-1.4ZM16.8 14.2c-.8 1.9-2 3.9-3.7 3.9-1.3 0-1.7-.8-3.1-.8s-1.9.8-3.1.8C4 18.1 2.2 12.8 3 9.5c.6-2.3 2.3-3.6 4-3.6 1.3 0 2.2.9 3.2.9s1.7-.9 3.4-.9c1.2 0 2.4.6 3.2 1.7-2.7 1.6-2.3 5.5 0 6.6Z"
    />
  </Svg>
);
