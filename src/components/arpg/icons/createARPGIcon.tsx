import Svg, { Path, type SvgProps } from "react-native-svg";

type Line = { d: string; strokeWidth: number };

/** A drawing of shapes, and perhaps one line, in the colour of whoever places it. */
export const createARPGIcon =
  (shapes: string[], line?: Line) =>
  ({ color = "currentColor", ...props }: SvgProps) => (
    <Svg {...props} viewBox="0 0 24 24">
      {shapes.map((d) => (
        <Path key={d} d={d} fill={color} fillRule="evenodd" />
      ))}
      {line && <Path {...line} fill="none" stroke={color} strokeLinecap="round" strokeLinejoin="round" />}
    </Svg>
  );
