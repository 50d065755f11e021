/*
 * Draws backdrops as strings of SVG elements without a surrounding svg tag. A scene joins the
 * results of the shape helpers from back to front, because later elements paint over earlier ones.
 * The helpers take their numbers from one shared random source, so adding, removing or moving a
 * random call changes what follows it for the same seed. Positions are fixed numbers on a canvas
 * of 300 by 400 with y growing downwards, and shapes may run past its edges.
 */
import type { Random } from "./random";
import {
  box,
  circle,
  cloud,
  drop,
  falling,
  flake,
  HEIGHT,
  hills,
  orb,
  path,
  peaks,
  petal,
  pine,
  skyline,
  stars,
  WIDTH,
} from "./shapes";

/** Colours from the top of the sky to the foreground, then the light. */
export type Palette = readonly [
  top: string,
  horizon: string,
  far: string,
  middle: string,
  near: string,
  light: string,
];

/**
 * Scenes take the palette apart by position and leave gaps for colours they don't use. All entries
 * are strings, so a changed order would recolour the scenes without a type error.
 */
type Draw = (random: Random, palette: Palette) => string;

/**
 * The farther houses stand on y 270 and the nearer ones on 320. Both rows are filled down to the
 * lower edge, so the second has to come later to cover the feet of the first. The ground ends at
 * 408, past the edge, and leaves no gap.
 */
const city: Draw = (random, [, , far, middle, near, light]) =>
  stars(random, 40, 180) +
  orb(random.between(60, 240), random.between(60, 110), 24, light) +
  skyline(random, 270, 130, far, light) +
  skyline(random, 320, 110, middle, light) +
  box(0, 338, WIDTH, 70, near);

const palace: Draw = (random, [, , far, middle, near, light]) => {
  // Sizes follow from `half`, apart from the fixed overhang of 14 and the heights. With x 150, y
  // 262 and half 62, the tips of the eaves are at x 74 and 226, and the ridge runs from 115.9 to
  // 184.1 at y 240. The windows are 8 wide, so subtracting 4 centres them.
  const roof = (x: number, y: number, half: number) =>
    path(
      `M${x - half - 14} ${y + 4}Q${x - half * 0.6} ${y - 2} ${x - half * 0.55} ${y - 22}H${x + half * 0.55}Q${x + half * 0.6} ${y - 2} ${x + half + 14} ${y + 4}L${x + half} ${y + 9}H${x - half}Z`,
      near,
    ) +
    box(x - half * 0.8, y + 8, half * 1.6, 26, middle) +
    [-0.55, -0.18, 0.18, 0.55]
      .map((at) => box(x + half * at - 4, y + 13, 8, 15, light, 'opacity=".85"'))
      .join("");
  // The upper storey comes first: its wall ends at y 296, and the lower roof, whose ridge is at
  // 276, covers the end. The ground at 330 hides the last two units of the lower wall in the same
  // way.
  return (
    stars(random, 30, 160) +
    orb(random.between(80, 220), 92, 34, light) +
    peaks(random, 230, 46, 4, far) +
    cloud(random, 60, 246, 16, light, 0.18) +
    cloud(random, 240, 262, 20, light, 0.14) +
    roof(150, 262, 62) +
    roof(150, 298, 98) +
    box(0, 330, WIDTH, 80, near) +
    falling(random, 22, petal(light))
  );
};

/**
 * Clouds in the colour of the horizon lie between the rows of peaks like mist, so each cloud must
 * stay between its two rows. The three small strokes start at (70, 120), (96, 111) and (122, 102);
 * without `fill="none"` their open curves would be filled.
 */
const martial: Draw = (random, [, horizon, far, middle, near, light]) =>
  circle(random.between(190, 230), 96, 42, light) +
  peaks(random, 190, 80, 3, far, 'opacity=".55"') +
  cloud(random, 80, 236, 26, horizon, 0.75) +
  peaks(random, 256, 70, 4, middle) +
  cloud(random, 230, 296, 30, horizon, 0.7) +
  peaks(random, 340, 56, 3, near) +
  random.many(
    3,
    (index) =>
      `<path d="M${70 + index * 26} ${120 - index * 9}q6-6 10 0q5-6 10 0" fill="none" stroke="${near}" stroke-width="2"/>`,
  );

/**
 * The light strips start at y 216, just below the edge of the water at 210, and spread around the
 * orb's x of 150. The last four shapes form one tower around x 246, so they have to be moved
 * together.
 */
const sea: Draw = (random, [, , far, middle, near, light]) =>
  orb(150, 168, 40, light) +
  cloud(random, 70, 110, 18, light, 0.35) +
  cloud(random, 235, 84, 14, light, 0.3) +
  box(0, 210, WIDTH, 200, far) +
  random.many(26, () =>
    box(
      random.between(90, 190),
      random.between(216, 330),
      random.between(8, 44),
      2,
      light,
      'opacity=".5" rx="1"',
    ),
  ) +
  hills(random, 320, 8, 5, middle, 'opacity=".8"') +
  hills(random, 356, 10, 4, near) +
  path("M232 300l6-70h16l6 70Z", "#fff") +
  path("M236 262l1.400-14h17.200l1.400 14Z", "#E2544B") +
  path("M238 230v-14h16v14Z", near) +
  circle(246, 223, 5, light);

/**
 * The rows step past the right edge: the last far pine is at 13 * 24 - 6 = 306. The four near
 * pines leave the middle open, and `?? 0` only satisfies the type, since the index stays below 4.
 * The lights squeeze y from 0 to 400 into 150 to 382, which keeps them out of the upper sky.
 */
const forest: Draw = (random, [, horizon, far, middle, near, light]) =>
  orb(150, 130, 30, horizon) +
  random.many(14, (index) => pine(index * 24 - 6, 270, random.between(90, 150), far)) +
  random.many(10, (index) => pine(index * 34 - 4, 320, random.between(110, 180), middle)) +
  hills(random, 338, 8, 4, near) +
  random.many(4, (index) => pine([8, 44, 262, 296][index] ?? 0, 392, random.between(170, 230), near)) +
  falling(
    random,
    34,
    (x, y, size) =>
      circle(x, 150 + y * 0.58, size * 3.4, light, 'opacity=".2"') +
      circle(x, 150 + y * 0.58, size * 1.3, light),
  );

/**
 * The ring is drawn across the whole planet. The path after it repaints the upper part of the disc
 * in the planet's colour, so the ring seems to pass behind; it has to follow the ellipse and match
 * the circle at (190, 150).
 */
const space: Draw = (random, [, horizon, , , near, light]) =>
  stars(random, 120, HEIGHT) +
  circle(190, 150, 78, horizon) +
  circle(172, 134, 56, light, 'opacity=".22"') +
  `<ellipse cx="190" cy="150" rx="128" ry="24" fill="none" stroke="${light}" stroke-width="5" opacity=".8" transform="rotate(-18 190 150)"/>` +
  path("M113 138A78 78 0 0 1 264 126Q190 118 113 166Z", horizon) +
  circle(58, 262, 16, light) +
  peaks(random, 350, 40, 6, near);

/**
 * The 18 windows fill six columns and three rows: index 7 is column 1 of row 1, at x 98 and y 244.
 * The two groups of circles come after the building to overlap its sides, and partly lie outside
 * the canvas.
 */
const school: Draw = (random, [, , far, middle, near, light]) =>
  cloud(random, 70, 90, 22, "#fff", 0.8) +
  cloud(random, 220, 60, 16, "#fff", 0.7) +
  hills(random, 236, 18, 3, far) +
  box(56, 196, 188, 120, middle) +
  box(134, 170, 32, 30, middle) +
  circle(150, 186, 9, light) +
  random.many(18, (index) =>
    box(70 + (index % 6) * 28, 212 + Math.floor(index / 6) * 32, 18, 18, light, 'opacity=".9"'),
  ) +
  hills(random, 322, 6, 4, near) +
  random.many(9, () =>
    circle(random.between(-20, 70), random.between(190, 300), random.between(18, 34), light),
  ) +
  random.many(9, () =>
    circle(random.between(240, 320), random.between(170, 290), random.between(18, 36), light),
  ) +
  falling(random, 40, petal(light));

/**
 * The strips of light stay within the street, which begins at y 300. The translucent cone widens
 * from 28 to 80 units below the lamp. In the last path, the line from y 262 to 336 has no area, so
 * only the stroke makes it visible.
 */
const rain: Draw = (random, [, , far, middle, near, light]) =>
  skyline(random, 300, 190, far, light) +
  box(0, 300, WIDTH, 100, middle) +
  random.many(16, () =>
    box(
      random.between(0, WIDTH),
      random.between(306, 392),
      random.between(14, 50),
      2.5,
      light,
      'opacity=".35" rx="1"',
    ),
  ) +
  box(236, 150, 4, 190, near) +
  path("M222 150h32l-6-16h-20Z", near) +
  path("M224 152h28l26 178h-80Z", light, 'opacity=".16"') +
  path("M96 262a34 34 0 0 1 68 0q-6-5-11 0q-6-5-11 0q-6-5-12 0q-6-5-12 0q-5-5-11 0q-6-5-11 0Z", near) +
  path("M129 262v74M118 268q12-8 24 0l8 66h-40Z", near, `stroke="${near}" stroke-width="2"`) +
  falling(random, 70, drop(light));

const castle: Draw = (random, [, , far, middle, near, light]) => {
  // The wall reaches down to y 330 for any `top`, so towers of different heights share one ground.
  // The roof is 1.7 times as high as the tower is wide: for top 158 and width 38 its tip is at
  // 93.4.
  const tower = (x: number, top: number, width: number, fill: string) =>
    box(x - width / 2, top, width, 330 - top, fill) +
    path(`M${x - width / 2 - 4} ${top}L${x} ${top - width * 1.7}L${x + width / 2 + 4} ${top}Z`, near) +
    box(x - 3, top + 14, 6, 12, light, 'rx="3"');
  // The front wall from y 258 covers the lower parts of the towers, so it follows them. The near
  // hills then cross the foot of the walls, with a ridge between 318 and 334.
  return (
    orb(random.between(50, 110), 86, 22, light) +
    cloud(random, 225, 110, 18, "#fff", 0.4) +
    hills(random, 262, 22, 3, far) +
    tower(104, 214, 26, middle) +
    tower(196, 204, 28, middle) +
    tower(150, 158, 38, middle) +
    box(92, 258, 116, 72, middle) +
    path("M138 330v-26a12 12 0 0 1 24 0v26Z", near) +
    hills(random, 326, 8, 4, near) +
    random.many(26, () =>
      circle(
        random.between(0, WIDTH),
        random.between(338, 396),
        random.between(4, 10),
        light,
        'opacity=".92"',
      ),
    ) +
    falling(random, 16, petal(light))
  );
};

/**
 * Three ellipses with one centre get smaller and more opaque, which gives a glow around a solid
 * core. The eight dashed outlines grow from 56 by 92 to 77 by 113, and random dashes keep them
 * from lining up.
 */
const gate: Draw = (random, [, , far, middle, near, light]) =>
  stars(random, 50, 220, light) +
  peaks(random, 250, 70, 5, far) +
  `<ellipse cx="150" cy="214" rx="66" ry="104" fill="${light}" opacity=".18"/><ellipse cx="150" cy="214" rx="52" ry="88" fill="${light}" opacity=".35"/><ellipse cx="150" cy="214" rx="38" ry="70" fill="${light}"/>` +
  random.many(
    8,
    (index) =>
      `<ellipse cx="150" cy="214" rx="${56 + index * 3}" ry="${92 + index * 3}" fill="none" stroke="${light}" stroke-width=".8" stroke-dasharray="${random.between(8, 50).toFixed(0)} ${random.between(20, 70).toFixed(0)}"/>`,
  ) +
  hills(random, 310, 10, 4, middle) +
  path(
    "M141 322l3-44q-8-2-6-16l4-8a8.500 8.500 0 1 1 16 0l4 8q2 14-6 16l3 44ZM164 250l16-30 3 1-14 34Z",
    near,
  ) +
  hills(random, 346, 12, 5, near) +
  falling(random, 30, (x, y, size) => circle(x, y, size, light));

/**
 * Each house stands 4 units higher than the one before, so the walls start at y 282, 278 and 274.
 * A roof ends 2 units below the top of its wall, which avoids a gap between them.
 */
const snow: Draw = (random, [, , far, middle, near, light]) =>
  stars(random, 30, 140) +
  orb(random.between(60, 240), 80, 20, light) +
  hills(random, 226, 24, 3, far) +
  random.many(9, (index) => pine(index * 38, 282, random.between(50, 90), middle)) +
  hills(random, 290, 12, 3, "#fff", 'opacity=".92"') +
  [70, 150, 226]
    .map(
      (x, index) =>
        box(x - 20, 282 - index * 4, 40, 30, near) +
        path(`M${x - 27} ${284 - index * 4}L${x} ${258 - index * 4}L${x + 27} ${284 - index * 4}Z`, "#fff") +
        box(x - 6, 292 - index * 4, 11, 11, light),
    )
    .join("") +
  hills(random, 334, 10, 4, "#fff") +
  falling(random, 80, flake("#fff"));

/**
 * The view needs the clip path, since the skyline starts left of the window and is filled down to
 * y 400. The id `pane` has to be unique in the document that receives the scene. The window bars
 * come after the view to lie on top of it.
 */
const room: Draw = (random, [top, horizon, far, middle, near, light]) =>
  box(0, 0, WIDTH, HEIGHT, near) +
  box(58, 52, 184, 196, middle, 'rx="6"') +
  `<clipPath id="pane"><rect x="66" y="60" width="168" height="180" rx="3"/></clipPath><g clip-path="url(#pane)">${box(66, 60, 168, 180, horizon)}${orb(186, 108, 18, light)}${skyline(random, 236, 90, top, light)}</g>` +
  box(147, 60, 6, 180, middle) +
  box(66, 146, 168, 6, middle) +
  box(44, 248, 212, 12, middle, 'rx="3"') +
  path(
    "M92 248q-4-22 8-32l2-12 8 8q7-3 13 0l8-8 2 12q14 12 10 32ZM142 246q24 2 20-22",
    far,
    `stroke="${far}" stroke-width="5" stroke-linecap="round"`,
  ) +
  box(196, 226, 22, 22, light, 'rx="4"') +
  path("M207 226q-16-12-8-28 12 6 8 28 2-20 18-20 0 16-18 20Z", far) +
  box(0, 336, WIDTH, 70, middle) +
  box(48, 318, 90, 9, light, 'rx="2"') +
  box(56, 309, 76, 9, far, 'rx="2"') +
  box(52, 327, 84, 9, horizon, 'rx="2"');

/**
 * Without a type annotation, the exact names stay known to the compiler, so a misspelt scene is a
 * type error.
 */
export const scenes = { city, palace, martial, sea, forest, space, school, rain, castle, gate, snow, room };
