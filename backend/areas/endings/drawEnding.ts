/*
 * Draws the picture of an ending card as SVG text. It enlarges a part of the story's cover to the
 * card's size, tints it and lays a dusk, a glow and floating particles over it. The random choices
 * come from a generator created with the ending's id, while the light normally follows from the
 * ending's number and the cover's path. The cover is embedded as a data URL, so the SVG refers to
 * no other file.
 */
import { createRandom } from "../../covers/random";
import type { Pictures } from "../pictures/createPictures";

const CARD = { width: 670, height: 980 };
const RATIO = CARD.width / CARD.height;
/**
 * The view below is measured in these units, whatever the real size of the picture.
 */
const COVER = { width: 600, height: 900 };
/** The card enlarges a part of the cover. */
const COVER_SIZE = 1100;

/** Colours of the light from above and below, and of floating particles. */
const ENDING_LIGHTS = [
  { above: "#FFD9A0", below: "#C2476B", drift: "#FFF1D6" },
  { above: "#9FB8FF", below: "#1B1F5C", drift: "#E6EEFF" },
  { above: "#FFC2D4", below: "#5B3A9E", drift: "#FFE3EC" },
  { above: "#BDF0DA", below: "#13515E", drift: "#F0FFF6" },
  { above: "#FFE08A", below: "#7A2E12", drift: "#FFF6CF" },
];

const { width, height } = CARD;

/** The cover as a data URL. Our own drawings have a version without the title. */
const findCover = async (pictures: Pictures, cover: string) => {
  // Turns "stories/abc/cover" into "stories/abc/art". Paths of another form don't match and stay
  // as they are.
  const art = cover.replace(/^(stories\/[^/]+)\/.*/, "$1/art");
  const { bytes } = await pictures.find(`${art}_w${COVER_SIZE}.jpg`);
  return `data:image/jpeg;base64,${bytes.toString("base64")}`;
};

/** Draws a card from a part of the story's cover. `name` is the cover's path and the ending's id. */
export const drawEnding =
  (pictures: Pictures) =>
  async (name: string): Promise<string> => {
    // The cover's path contains slashes itself, so the name is split at the last one:
    // "people/a.webp/b-ending-2" gives "people/a.webp" and "b-ending-2".
    const cover = name.slice(0, name.lastIndexOf("/"));
    const endingId = name.slice(cover.length + 1);
    const [, coverId = ""] = cover.split("/");
    const random = createRandom(endingId);
    const { between, many, pick } = random;
    // Endings of one story get different lights.
    const position = Number(/-(\d+)$/.exec(endingId)?.[1]);
    // An id ending in -2 and a cover id of 4 characters give (2 + 4) % 5 = 1, the second light.
    // Consecutive numbers take neighbouring lights, so up to five endings of a story differ. An id
    // without a number at its end makes the index NaN, and the light is picked at random.
    const light = ENDING_LIGHTS[(position + coverId.length) % ENDING_LIGHTS.length] ?? pick(ENDING_LIGHTS);
    const viewWidth = between(380, 560);
    // The ratio is about 0.68, so the view is some 556 to 819 units high and fits into the cover's
    // 900.
    const viewHeight = viewWidth / RATIO;
    // The offsets leave room for the view's own size, so before rounding it can't reach past the
    // edge of the cover.
    const view = [
      between(0, COVER.width - viewWidth),
      between(0, COVER.height - viewHeight),
      viewWidth,
      viewHeight,
    ];
    // Shares of the card's width and height, which keep the centre of the glow within the top 30
    // percent.
    const sun = [between(0.1, 0.9), between(0.02, 0.3)].map((part) => part.toFixed(2));
    const drift = many(26, () => {
      // Larger particles are fainter: a radius of 2 gives an opacity of 0.70, a radius of 7 only
      // 0.20.
      const size = between(1.5, 7);
      return `<circle cx="${between(0, width).toFixed()}" cy="${between(0, height).toFixed()}" r="${size.toFixed(1)}" opacity="${(0.9 - size / 10).toFixed(2)}"/>`;
    });
    // Later elements are painted over earlier ones, so the tint lies directly on the cover and the
    // particles stay on top of both gradients.
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">
<defs><linearGradient id="ending-dusk" x1=".2" y1="0" x2=".6" y2="1"><stop offset=".3" stop-color="${light.below}" stop-opacity="0"/><stop offset="1" stop-color="${light.below}" stop-opacity=".85"/></linearGradient>
<radialGradient id="ending-sun" cx="${sun[0]}" cy="${sun[1]}" r=".75"><stop offset="0" stop-color="${light.above}" stop-opacity=".95"/><stop offset=".3" stop-color="${light.above}" stop-opacity=".42"/><stop offset="1" stop-color="${light.above}" stop-opacity="0"/></radialGradient></defs>
<svg viewBox="${view.map(Math.round).join(" ")}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"><image href="${await findCover(pictures, cover)}" width="${COVER.width}" height="${COVER.height}" preserveAspectRatio="xMidYMid slice"/></svg>
<rect width="${width}" height="${height}" fill="${light.above}" style="mix-blend-mode:multiply" opacity=".55"/>
<rect width="${width}" height="${height}" fill="url(#ending-dusk)"/><rect width="${width}" height="${height}" fill="url(#ending-sun)"/><g fill="${light.drift}">${drift}</g></svg>`;
  };
