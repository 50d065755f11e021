import Svg, { Path, type SvgProps } from "react-native-svg";

/** A framed picture, as one line: lists draw dozens of them. */
export const PictureIcon = ({ color = "currentColor", ...props }: SvgProps) => (
  <Svg {...props} viewBox="0 0 24 24">
    <Path
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2ZM11 9a2 2 0 1 0-4 0 2 2 0 1 0 4 0ZM21 15l-3.1-3.1a2 2 0 0 0-2.8 0L6 21"
    />
  </Svg>
);
