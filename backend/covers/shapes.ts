/*
 * Builds SVG fragments as strings for a canvas of 300 by 400. Circles, rectangles and paths are
 * the basis, and the landscape helpers combine them with numbers from the random source they are
 * given. Fills, path data and `more` go into the tags unescaped, so callers must pass valid
 * attribute text. Helpers that return a function keep a colour and leave position and size to
 * `falling`.
 */
import type { Random } from "./random";

/**
 * Scenes also use fixed numbers for this size, such as 150 for the middle, so changing it alone
 * would break their layout.
 */
export const WIDTH = 300;
export const HEIGHT = 400;

/**
 * One decimal keeps the markup short: 37.46 becomes 37.5.
 */
const round = (value: number) => Math.round(value * 10) / 10;

export const circle = (x: number, y: number, r: number, fill: string, more = "") =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${fill}" ${more}/>`;

export const box = (x: number, y: number, width: number, height: number, fill: string, more = "") =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" fill="${fill}" ${more}/>`;

/**
 * Unlike the coordinates of `circle` and `box`, `d` is used as it is, so rounding is up to the
 * caller.
 */
export const path = (d: string, fill: string, more = "") => `<path d="${d}" fill="${fill}" ${more}/>`;

/** Hills over the whole width. */
export function hills(
  { between }: Random,
  top: number,
  swing: number,
  steps: number,
  fill: string,
  more = "",
) {
  const width = WIDTH / steps;
  let y = top + between(-swing, swing);
  // The outline starts and ends 5 units outside the canvas, which keeps its side and lower edges
  // out of sight.
  let line = `M-5 ${HEIGHT + 5}L-5 ${round(y)}`;
  for (let step = 0; step < steps; step++) {
    const nextY = top + between(-swing, swing);
    const x = step * width;
    // Both control points are in the middle of the step, one at the old height and one at the new,
    // so the curve is level at each joint and has no kinks. With 4 steps, the first curve ends at
    // x 75 with its control points at 37.5.
    line += `C${round(x + width / 2)} ${round(y)} ${round(x + width / 2)} ${round(nextY)} ${round(x + width)} ${round(nextY)}`;
    y = nextY;
  }
  return path(`${line}L${WIDTH + 5} ${round(y)}L${WIDTH + 5} ${HEIGHT + 5}Z`, fill, more);
}

/** Mountains over the whole width. */
export function peaks(
  { between }: Random,
  top: number,
  swing: number,
  steps: number,
  fill: string,
  more = "",
) {
  const width = WIDTH / steps;
  let line = `M-5 ${HEIGHT + 5}L-5 ${round(top + swing)}`;
  for (let step = 0; step < steps; step++) {
    const x = step * width;
    // A summit is followed by a valley. With top 250 and swing 70, summits lie between 180 and 250
    // and valleys between 278 and 320, so a valley is always lower than the summits beside it.
    line += `L${round(x + width * between(0.35, 0.65))} ${round(top - between(0, swing))}L${round(x + width)} ${round(top + between(swing * 0.4, swing))}`;
  }
  return path(`${line}L${WIDTH + 5} ${HEIGHT + 5}Z`, fill, more);
}

/**
 * `below` is the largest y, so stars can be kept to the sky.
 */
export const stars = ({ between, many }: Random, count: number, below: number, fill = "#fff") =>
  many(count, () =>
    circle(
      between(0, WIDTH),
      between(0, below),
      between(0.4, 1.5),
      fill,
      `opacity="${round(between(0.3, 1))}"`,
    ),
  );

/**
 * Two faint halos come first, so the solid disc stays on top. For radius 24 they reach 62.4 and
 * 38.4.
 */
export const orb = (x: number, y: number, r: number, fill: string) =>
  circle(x, y, r * 2.6, fill, 'opacity=".08"') +
  circle(x, y, r * 1.6, fill, 'opacity=".14"') +
  circle(x, y, r, fill);

/**
 * The opacity is set on the group, since overlapping translucent circles would show darker spots.
 * Odd circles are raised by a quarter of the size, and the rounded bar evens out the lower side.
 */
export const cloud = (
  { between, many }: Random,
  x: number,
  y: number,
  size: number,
  fill: string,
  opacity = 0.5,
) =>
  `<g opacity="${opacity}">${many(5, (index) =>
    circle(x + (index - 2) * size * 0.6, y - (index % 2) * size * 0.25, size * between(0.45, 0.75), fill),
  )}${box(x - size * 1.7, y, size * 3.4, size * 0.55, fill, `rx="${round(size * 0.27)}"`)}</g>`;

export function pine(x: number, ground: number, height: number, fill: string) {
  const branches = [0, 1, 2].map((level) => {
    // For height 100 on ground 270, the tops are at 170, 194 and 218. Each triangle is 42 high, so
    // it overlaps the next by 18.
    const top = ground - height + level * height * 0.24;
    const half = height * (0.13 + level * 0.06);
    return `M${round(x)} ${round(top)}L${round(x + half)} ${round(top + height * 0.42)}H${round(x - half)}Z`;
  });
  const trunk = `M${round(x - 1.5)} ${round(ground - 4)}h3v${round(height * 0.12)}h-3Z`;
  return path(branches.join("") + trunk, fill);
}

export function skyline(
  { between, many }: Random,
  base: number,
  tallest: number,
  fill: string,
  light: string,
) {
  let x = -10;
  let houses = "";
  // A house moves x by at least 18 - 3 = 15, so the loop ends.
  while (x < WIDTH) {
    const width = between(18, 40);
    const height = between(tallest * 0.35, tallest);
    const left = x;
    houses += box(left, base - height, width, HEIGHT - base + height, fill);
    // Windows sit on a grid of 6 by 9 units. A house 32 wide has (32 - 8) / 6 = 4 columns, the
    // last one 21 from its left side. Two windows may land on the same place.
    houses += many(Math.floor(height / 7), () =>
      box(
        left + 3 + Math.floor(between(0, (width - 8) / 6)) * 6,
        base - height + 5 + Math.floor(between(0, height / 9)) * 9,
        3,
        4.5,
        light,
        `opacity="${round(between(0.35, 1))}"`,
      ),
    );
    // Neighbours overlap by up to 3 units or leave a gap of up to 4.
    x += width + between(-3, 4);
  }
  return houses;
}

/** Falling petals, snow, embers or rain. */
export const falling = (
  { between, many }: Random,
  count: number,
  draw: (x: number, y: number, size: number) => string,
) => many(count, () => draw(between(0, WIDTH), between(0, HEIGHT), between(0.6, 1.6)));

/**
 * The angle comes from x, so petals turn differently without using up another random number. The
 * shape is scaled and turned around its origin before it is moved.
 */
export const petal = (fill: string) => (x: number, y: number, size: number) =>
  path(
    "M0 0C3-4 8-3 8 0 8 3 3 4 0 0Z",
    fill,
    `transform="translate(${round(x)} ${round(y)}) rotate(${round(x * 7)}) scale(${round(size)})" opacity=".9"`,
  );

export const flake = (fill: string) => (x: number, y: number, size: number) =>
  circle(x, y, size * 1.5, fill, 'opacity=".85"');

/**
 * The streak leans 3 units to the left and is 8.4 to 22.4 high for the sizes from `falling`.
 */
export const drop = (stroke: string) => (x: number, y: number, size: number) =>
  `<path d="M${round(x)} ${round(y)}l-3 ${round(14 * size)}" stroke="${stroke}" stroke-width="1" opacity=".45"/>`;
