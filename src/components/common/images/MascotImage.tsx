/*
 * Draws a mascot from vector shapes in a view box of 140 units, which scales to `size`. Shapes are
 * painted in the order they are written, so the shadow and body come first and the face lies over
 * them. The body finds its gradient through the id `mascot`, so the two names must match. The eyes
 * share one template, placed at x 54 and 88, with the glint 2 units to the left of each centre.
 */
import Svg, { Circle, Defs, Ellipse, G, Path, RadialGradient, Stop } from "react-native-svg";

/**
 * Shared by the open curves. Without `fill: "none"` SVG would fill the area between a curve and
 * the line joining its ends with black.
 */
const stroke = { fill: "none", strokeLinecap: "round" } as const;

/** Bundled, so that it also shows offline. */
export const MascotImage = ({ size = 140 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 140 140" aria-hidden>
    <Defs>
      <RadialGradient id="mascot" cx="34%" cy="26%" r="85%">
        <Stop offset="0" stopColor="#FF8F73" />
        <Stop offset="0.42" stopColor="#FF5040" />
        <Stop offset="1" stopColor="#DE2430" />
      </RadialGradient>
    </Defs>
    <Ellipse cx={70} cy={132} rx={40} ry={5} fill="#7A6A8A" opacity={0.26} />
    <Path
      fill="url(#mascot)"
      d="M70 26c-32 0-54 20-54 46 0 16 9 29 23 37l-3 14c-1 4 3 6 6 4l18-10c3 .5 7 .5 10 .5 32 0 54-20 54-46S102 26 70 26Z"
    />
    <Path
      fill="#A8142E"
      opacity={0.42}
      d="M124 72C124 98 102 118 70 118C67 118 63 118 60 117.5L42 127C39 129 35 127 36 123L37 118C52 113 58 112 66 112C98 112 118 94 118 60C122 64 124 68 124 72Z"
    />
    <Path {...stroke} stroke="#FFD0BF" strokeWidth={5.5} opacity={0.9} d="M29 60C34 46 46 37 60 35" />
    <Circle cx={25.5} cy={70} r={2.8} fill="#FFD0BF" opacity={0.9} />
    {[54, 88].map((x) => (
      <G key={x}>
        <Ellipse cx={x} cy={72} rx={6} ry={8} fill="#2A1330" />
        <Circle cx={x - 2} cy={69} r={2.2} fill="#FFFFFF" />
      </G>
    ))}
    <Path {...stroke} stroke="#2A1330" strokeWidth={4} d="M62 86q9 9 18 0" />
    <Ellipse cx={41} cy={85} rx={7} ry={4.6} fill="#FFB09E" opacity={0.85} />
    <Ellipse cx={101} cy={85} rx={7} ry={4.6} fill="#FFB09E" opacity={0.75} />
    <Path
      fill="#FFC93C"
      d="M116 8c1.500 10 6 14.500 16 16-10 1.500-14.500 6-16 16-1.500-10-6-14.500-16-16 10-1.500 14.500-6 16-16Z"
    />
  </Svg>
);
