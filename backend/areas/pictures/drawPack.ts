const coin = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><ellipse cy="4" rx="13" ry="6" fill="#D97A06"/>
<ellipse rx="13" ry="6" fill="#FFC83D"/><ellipse rx="8" ry="3.400" fill="none" stroke="#F29D12" stroke-width="1.400"/></g>`;

/** The heights of the piles, from left to right. */
const PILES: Record<string, number[]> = {
  "300.svg": [1],
  "1000.svg": [2],
  "2000.svg": [3, 2],
  "3000.svg": [4, 2],
  "5000.svg": [3, 4, 2],
};
const RICHEST = [4, 5, 4];

/** Piles of coins for a pack of pebbits: "3000.svg". */
export function drawPack(name: string) {
  const piles = PILES[name] ?? RICHEST;
  const left = 36 - (piles.length - 1) * 12;
  const coins = piles.map((height, index) =>
    Array.from({ length: height }, (_, level) => coin(left + index * 24, 32 - level * 6)).join(""),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 72 42">${coins.join("")}</svg>`;
}
