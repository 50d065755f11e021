import Svg, { Path, type SvgProps } from "react-native-svg";

/** The app's sign in one colour: a speech bubble with a star left out. */
export const LogoIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="92 102 328 328" {...props}>
    <Path
      fill={color}
      fillRule="evenodd"
      d="M256 118c-88 0-152 56-152 128 0 45 25 83 65 106l-11 52c-2 9 7 16 15 11l57-34c8 1 17 2 26 2 88 0 152-58 152-137S344 118 256 118ZM256 170c7 48 26 68 74 76-48 8-67 28-74 76-7-48-26-68-74-76 48-8 67-28 74-76Z"
    />
  </Svg>
);
