/**
 * Draws a small picture frame with a line of hills and two sparks that fade in and out in turn.
 */
const FRAME = "M9 11h22a3 3 0 0 1 3 3v15a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3V14a3 3 0 0 1 3-3Z";
/**
 * Relative, so each use puts its own starting point in front.
 */
const SPARK = "q.8 3.7 4.5 4.5-3.7.8-4.5 4.5-.8-3.7-4.5-4.5 3.7-.8 4.5-4.5z";

/**
 * A negative begin starts mid-cycle: 0, -0.5 and -1 spread three shapes evenly over 1.5 seconds.
 */
const pulse = (begin: number) =>
  `<animate attributeName="opacity" values=".25;1;.25" dur="1.5s" begin="${begin}s" repeatCount="indefinite"/>`;

/** A picture in the making. */
export const drawGenerating = (
  isDark: boolean,
) => `<svg xmlns="http://www.w3.org/2000/svg" width="40" height="40" viewBox="0 0 40 40">
<path d="${FRAME}" fill="none" stroke="${isDark ? "#737373" : "#A3A3A3"}" stroke-width="2"/>
<path d="m7 28 7-7 6 6 4-4 9 7" fill="none" stroke="#FF4432" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${pulse(0)}</path>
<path d="M26 13.5${SPARK}" fill="#FFA600">${pulse(-0.5)}</path>
<path d="M34 4${SPARK}" fill="#FF4432">${pulse(-1)}</path></svg>`;
