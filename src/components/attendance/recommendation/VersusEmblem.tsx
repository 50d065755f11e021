/*
 * Draws the "VS" emblem as vector layers, painted in source order: white star, a smaller gradient
 * star on top, then the letters.
 */
import Svg, { Defs, G, LinearGradient, Path, Stop } from "react-native-svg";

/**
 * Drawn in the 70 by 65 view box, as is `CORE`, whose points lie further in and leave a white rim.
 */
const STAR =
  "M35 2L44 10L56 8L58 20L68 28L61 38L64 50L52 52L45 62L35 56L25 62L18 52L6 50L9 38L2 28L12 20L14 8L26 10Z";
const CORE =
  "M35 6L43 13L53 12L55 22L63 29L57 38L60 47L50 49L44 57L35 52L26 57L20 49L10 47L13 38L7 29L15 22L17 12L27 13Z";
/**
 * Has its own coordinates, with y around 382 to 400; the group's shift by -359 brings that to
 * about 23 to 41, the middle of the box. It is drawn twice: first as a stroke 3 wide, then filled,
 * which covers the stroke's inner half and leaves an outline of 1.5.
 */
const LETTERS =
  "M5.8 382.3L0.5 382.3L6.4 400L12.7 400L18.6 382.3L13.4 382.3L9.6 394.9L9.5 394.9ZM29.9 387.8L34.4 387.8C34.3 384.4 31.7 382.1 27.4 382.1C23.3 382.1 20.3 384.3 20.3 387.7C20.3 390.4 22.2 391.9 25.3 392.6L27.1 393C29.1 393.5 29.8 393.9 29.8 394.8C29.8 395.7 29 396.4 27.4 396.4C25.5 396.4 24.4 395.5 24.3 393.9L19.9 393.9C19.9 398.2 22.9 400.2 27.4 400.2C31.9 400.2 34.6 398.3 34.6 394.8C34.6 392.1 32.9 390.2 29.1 389.4L27.6 389.1C26 388.7 25.1 388.2 25.2 387.3C25.2 386.5 25.9 385.9 27.4 385.9C29 385.9 29.8 386.6 29.9 387.8Z";

/** Stands between two stories that one has to choose from. */
export const VersusEmblem = (size: { width: number; height: number }) => (
  <Svg viewBox="0 0 70 65" {...size}>
    <Defs>
      <LinearGradient id="versus-emblem" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#D8242B" />
        <Stop offset="1" stopColor="#8E1026" />
      </LinearGradient>
    </Defs>
    <Path d={STAR} fill="#fff" />
    <Path d={CORE} fill="url(#versus-emblem)" />
    <G transform="translate(17.4 -359)">
      <Path d={LETTERS} fill="none" stroke="#5E0C26" strokeWidth={3} strokeLinejoin="round" />
      <Path d={LETTERS} fill="#FFE27A" />
    </G>
  </Svg>
);
