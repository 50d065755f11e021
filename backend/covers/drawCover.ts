/*
 * Draws a cover as SVG text: a sky gradient, a scene over it and, if a hair colour is given, a
 * person in front. The seed goes to both the scene and the avatar, so it decides the details of
 * both. The shape only selects the visible part of the scene, the output height and the person's
 * position.
 */
import { lorelei } from "@dicebear/collection";
import { createAvatar } from "@dicebear/core";
import { type PaletteName, palettes } from "./palettes";
import { createRandom } from "./random";
import { type SceneName, scenes } from "./scenes";
import { HEIGHT, WIDTH } from "./shapes";

export type Cover = {
  scene: SceneName;
  palette: PaletteName;
  /** The hair's colour of the person who looks out of the picture, if any does. */
  hair?: string;
};

/** Works have portraits of 2 : 3, tags have tiles of 3 : 4. */
type Shape = "portrait" | "square" | "tile";

/**
 * Each view has the proportions of its output, so nothing is stretched or padded. The portrait
 * cuts equal strips from left and right to get a width of HEIGHT / 1.5, matching 600 : 900. The
 * tile shows the full scene, and the square a part that begins 60 units down.
 */
const FRAMES = {
  portrait: {
    view: `${(WIDTH - HEIGHT / 1.5) / 2} 0 ${HEIGHT / 1.5} ${HEIGHT}`,
    height: 900,
    personTop: 150,
  },
  tile: { view: `0 0 ${WIDTH} ${HEIGHT}`, height: 800, personTop: 150 },
  square: { view: `0 60 ${WIDTH} ${WIDTH}`, height: 600, personTop: 100 },
};

/**
 * Pads numbers to two digits, so 4 becomes "variant04". The type parameter is a mere cast for the
 * avatar's options; a number that the collection lacks isn't noticed here.
 */
const variants = <Name extends string>(...numbers: number[]) =>
  numbers.map((number) => `variant${String(number).padStart(2, "0")}` as Name);

/**
 * The avatar picks from these lists by its seed, so changing a list can change the people on
 * existing covers.
 */
const LOOKS = {
  hair: variants<"variant01">(
    4,
    6,
    7,
    10,
    11,
    13,
    14,
    16,
    17,
    18,
    19,
    20,
    21,
    23,
    24,
    30,
    32,
    35,
    40,
    41,
    42,
    45,
    46,
    48,
  ),
  eyebrows: variants<"variant01">(1, 3, 4, 5, 7, 11),
  mouth: ["happy01", "happy02", "happy03", "happy04", "happy06", "happy10"] as "happy01"[],
};

function drawPerson(seed: string, hair: string, top: number): string {
  const person = createAvatar(lorelei, {
    seed,
    hairColor: [hair],
    ...LOOKS,
    beardProbability: 0,
    glassesProbability: 12,
    hairAccessoriesProbability: 12,
  }).toString();
  // Replaces the avatar's opening tag to place it inside the cover at 300 by 300 units. The
  // original viewBox is kept as $1, as the drawing's coordinates depend on it.
  return person.replace(
    /^<svg[^>]*viewBox="([^"]+)"[^>]*>/,
    `<svg viewBox="$1" x="0" y="${top}" width="300" height="300">`,
  );
}

/** A work's cover as an SVG text. */
export function drawCover(seed: string, { scene, palette, hair }: Cover, shape: Shape): string {
  const colors = palettes[palette];
  const [top, horizon] = colors;
  const { view, height, personTop } = FRAMES[shape];
  // SVG paints in document order, so the person must come last to stand in front of the scene.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}" width="600" height="${height}">
<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset=".72" stop-color="${horizon}"/></linearGradient></defs>
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>${scenes[scene](createRandom(seed), colors)}
${hair ? drawPerson(seed, hair, personTop) : ""}</svg>`;
}
