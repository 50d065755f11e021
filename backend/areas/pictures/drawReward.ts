/**
 * Draws an open box with a bow, and three coins of different sizes above it. A coin's inner ring
 * has 0.68 of its radius, so 6.8 for a radius of 10, while the ring's line is equally thick on
 * each coin.
 */
const coin = (x: number, y: number, size: number) =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="#FFC83D"/>
<circle cx="${x}" cy="${y}" r="${size * 0.68}" fill="none" stroke="#F29D12" stroke-width="1.6"/>`;

/** An open present with coins above it. */
export const drawReward =
  () => `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="240" viewBox="0 0 100 80">
${coin(32, 22, 8)}${coin(68, 20, 9)}${coin(50, 13, 10)}
<path fill="#FF7A5C" d="M26 44h48v26a5 5 0 0 1-5 5H31a5 5 0 0 1-5-5Z"/>
<rect x="22" y="34" width="56" height="13" rx="4" fill="#FF4432"/>
<path fill="#FFE3DC" d="M45 34h10v41H45Z"/>
<path fill="none" stroke="#FFE3DC" stroke-width="4" stroke-linejoin="round" d="M50 34c-5-9-15-8-13-2 1 2 6 2 13 2 7 0 12 0 13-2 2-6-8-7-13 2Z"/>
<g stroke="#FFC83D" stroke-width="2" stroke-linecap="round"><path d="M14 28h5M16.500 25.500v5M82 33h5M84.500 30.500v5"/></g></svg>`;
