import Svg, { Path, type SvgProps } from "react-native-svg";

/** Two triangles that point onwards, with room around them. */
export const AutoPlayIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="0 0 32 32" {...props}>
    <Path
      fill={color}
      stroke={color}
      strokeWidth={1.5}
      strokeLinejoin="round"
      d="M9.5 11.2v9.6l6-4.8-6-4.8ZM16.5 11.2v9.6l6-4.8-6-4.8Z"
    />
  </Svg>
);
