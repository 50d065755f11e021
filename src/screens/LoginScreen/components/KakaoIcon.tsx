import Svg, { Path, type SvgProps } from "react-native-svg";

export const KakaoIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="0 0 20 20" {...props}>
    <Path
      fill={color}
      d="M10 2.5C5.3 2.5 1.5 5.4 1.5 9c0 2.3 1.6 4.3 4 5.5l-.8 3c-.1.4.3.6.6.4l3.6-2.4 1.1.1c4.7 0 8.5-2.9 8.5-6.6S14.7 2.5 10 2.5Z"
    />
  </Svg>
);
