/*
 * Builds icon components on a 24 by 24 view box, with `color` used for both fill and stroke. The
 * path strings serve as React keys, so they must differ within an icon.
 */
import Svg, { Path, type SvgProps } from "react-native-svg";

type Line = { d: string; strokeWidth: number };

/** Icon of filled paths and an optional stroked path. */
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
