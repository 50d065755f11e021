const CHANGES = {
  rise: ["#FF6352", "M8 3.2 13 9.4H9.9v3.4H6.1V9.4H3z"],
  fall: ["#3D9EFF", "M8 12.8 3 6.6h3.1V3.2h3.8v3.4H13z"],
} as const;

/** Beside the amount by which a stat has risen or fallen. */
export function drawStatChange(change: keyof typeof CHANGES) {
  const [colour, path] = CHANGES[change];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" viewBox="0 0 16 16">
<path d="${path}" fill="${colour}" stroke="${colour}" stroke-width="1.2" stroke-linejoin="round"/></svg>`;
}
