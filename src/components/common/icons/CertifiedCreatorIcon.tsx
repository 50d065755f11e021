import Svg, { Path, type SvgProps } from "react-native-svg";

/** Stands behind the names of certified authors. */
export const CertifiedCreatorIcon = ({ color = "currentColor", ...props }: SvgProps) => (
  <Svg {...props} viewBox="0 0 24 24" fill="none">
    <Path
      fill={color}
      d="M20.5 15.5A3.9 3.9 0 0 1 15.5 20.5 3.9 3.9 0 0 1 8.5 20.5 3.9 3.9 0 0 1 3.5 15.5 3.9 3.9 0 0 1 3.5 8.5 3.9 3.9 0 0 1 8.5 3.5 3.9 3.9 0 0 1 15.5 3.5 3.9 3.9 0 0 1 20.5 8.5 3.9 3.9 0 0 1 20.5 15.5Z"
    />
    <Path
      stroke="#fff"
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="m8 12.4 2.8 2.7L16 9.5"
    />
  </Svg>
);
