/*
 * Draws a face in SVG from a table indexed by rating. The body takes the given colour, and eyes,
 * mouth and smile are laid over it in white.
 */
import Svg, { Ellipse, Path, type SvgProps } from "react-native-svg";

/**
 * Spread first in an entry, so that the entry's own lines replace the default.
 */
const OPEN_EYES = { lines: "", hasEyes: true, smile: "" };

/** From the least satisfied to the most. */
const FACES = [
  { ...OPEN_EYES, lines: "M43 55L58 61M97 55L82 61M60 93Q70 83 80 93" },
  { ...OPEN_EYES, lines: "M61 92Q70 86 79 92" },
  { ...OPEN_EYES, lines: "M60 89H80" },
  { ...OPEN_EYES, lines: "M58 85Q70 97 82 85" },
  {
    hasEyes: false,
    lines: "M45 72Q53 61 61 72M79 72Q87 61 95 72",
    smile: "M56 83Q70 80 84 83Q84 101 70 101T56 83Z",
  },
] as const;

/** The mascot in one colour, as it feels about a rating of 1 to 5. */
export function SatisfactionFace({ value, color, ...props }: SvgProps & { value: 1 | 2 | 3 | 4 | 5 }) {
  // Ratings start at 1 and the array at 0, so 5 reads index 4, the face with closed eyes. A number
  // outside 1 to 5 falls back to index 2, the straight mouth.
  const { lines, hasEyes, smile } = FACES[value - 1] ?? FACES[2];
  return (
    <Svg viewBox="12 18 116 116" {...props}>
      <Path
        fill={color}
        d="M70 26c-32 0-54 20-54 46 0 16 9 29 23 37l-3 14c-1 4 3 6 6 4l18-10c3 .5 7 .5 10 .5 32 0 54-20 54-46S102 26 70 26Z"
      />
      {hasEyes && [53, 87].map((x) => <Ellipse key={x} cx={x} cy={71} rx={5.6} ry={7.6} fill="#fff" />)}
      {smile !== "" && <Path d={smile} fill="#fff" />}
      <Path
        d={lines}
        fill="none"
        stroke="#fff"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
