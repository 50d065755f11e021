/** The word's letters as lines, 14 high, with how wide each is: a picture can't load the app's typeface. */
const LETTERS: [path: string, width: number][] = [
  ["M5 0a5 7 0 1 0 .01 0Z", 10],
  ["M0 14V0H4.6a4 4 0 0 1 0 8H0M5 8l4 6", 9],
  ["M0 0V14", 0],
  ["M9.6 3.2A5 7 0 1 0 10 7.8H6", 10],
  ["M0 0V14", 0],
  ["M0 14V0L9 14V0", 9],
  ["M0 14 5 0 10 14M1.8 9.6H8.2", 10],
  ["M0 0V14H7", 7],
];
const GAP = 4.6;
const WORD_WIDTH = LETTERS.reduce((sum, [, width]) => sum + width + GAP, -GAP);

function drawWord(x: number, y: number, scale: number): string {
  let left = 0;
  const letters = LETTERS.map(([path, width]) => {
    const letter = `<path transform="translate(${left.toFixed(1)})" d="${path}"/>`;
    left += width + GAP;
    return letter;
  });
  return `<g transform="translate(${x} ${y}) scale(${scale})" fill="none" stroke="#fff" stroke-width="2.5" stroke-linejoin="round">${letters.join("")}</g>`;
}

/** The app's sign: a speech bubble with a star left out. */
const drawSign = (x: number, y: number, size: number) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="92 102 328 328"><path fill="#FF4432" fill-rule="evenodd" d="M256 118c-88 0-152 56-152 128 0 45 25 83 65 106l-11 52c-2 9 7 16 15 11l57-34c8 1 17 2 26 2 88 0 152-58 152-137S344 118 256 118ZM256 170c7 48 26 68 74 76-48 8-67 28-74 76-7-48-26-68-74-76 48-8 67-28 74-76Z"/></svg>`;

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 3}" height="${height * 3}">${content}</svg>`;

/** For a cover's upper left corner, 119 : 44. */
export const drawOriginalsLogo = () =>
  svg(
    119,
    44,
    `<path fill="#141413" d="M0 0H119V20a24 24 0 0 1-24 24H0Z"/>${drawSign(11, 11, 22)}${drawWord(39, 15.2, 68 / WORD_WIDTH)}`,
  );

/** For the lower edge of a small cover, 4 : 1. */
export const drawOriginalsStrip = () =>
  svg(
    96,
    24,
    `<rect width="96" height="24" fill="#141413" opacity=".88"/>${drawSign(9, 5, 14)}${drawWord(27, 7.6, 60 / WORD_WIDTH)}`,
  );
