/*
 * Draws the SVG behind a picture's name and builds the records whose URLs carry such names. The
 * name gives the work and the image id; the id seeds the random choices made here. A scene is
 * drawn first, then a drawing and a view are chosen, and finally the SVG text is edited to crop it
 * to 3:4 and tint it.
 */
import { randomUUID } from "node:crypto";
import type { SituationImage } from "@/features/chat/records";
import { drawScene, type SceneName } from "../../covers/drawScene";
import { createRandom, type Random } from "../../covers/random";
import { characters } from "../../seed/characters";
import { stories } from "../../seed/stories";
import type { GenreName } from "../../seed/stories/genres";
import type { DirectoryRoom } from "../chats/rooms";
import { drawWork } from "../pictures/drawings";

const LIGHT_COLORS = ["#FFB36B", "#6B8CFF", "#FF7FA8", "#5FD0B8", "#B58CFF", "#FFE08A"];
const COVER = { width: 600, height: 900 };

/** Backgrounds by genre. */
const BACKGROUNDS: Record<GenreName, SceneName[]> = {
  romance: ["room", "rain", "city", "sea"],
  romanceFantasy: ["castle", "forest", "snow", "palace"],
  fantasy: ["castle", "gate", "forest", "snow"],
  modernFantasy: ["gate", "city", "rain", "room"],
  martial: ["martial", "palace", "forest", "snow"],
  school: ["school", "room", "rain", "city"],
  mystery: ["rain", "room", "city", "sea"],
  sciFi: ["space", "gate", "city", "room"],
  history: ["palace", "snow", "martial", "forest"],
  healing: ["sea", "forest", "room", "snow"],
};

/**
 * The height is left out because it is always width * 4 / 3; a width of 300 shows 400 units of
 * height.
 */
type View = [left: number, top: number, width: number];

const FULL_VIEW: View = [0, 60, 600];
/**
 * Each view must stay inside the 600 by 900 cover: the third ends at 150 + 450 = 600 across and
 * 250 + 600 = 850 down.
 */
const VIEWS: View[] = [FULL_VIEW, [190, 170, 300], [150, 250, 450], [110, 90, 440]];

const clampToRange = (value: number, most: number) => Math.min(Math.max(0, value), most);

/** Random view around a face on a story's cover, for characters without a portrait. */
function chooseViewOf([left, top, side]: View, { between }: Random): View {
  // A face 200 wide gives a view 150 to 400 wide. With a width of 300 and a share of 50, a face at
  // left 200 puts the view at 200 + 100 - 150 = 150, and clamping keeps it on the cover.
  const width = between(side * 0.75, Math.min(COVER.width, side * 2));
  const height = width * (4 / 3);
  return [
    clampToRange(left + side / 2 - width * (between(36, 64) / 100), COVER.width - width),
    clampToRange(top + side / 2 - height * (between(34, 56) / 100), COVER.height - height),
    width,
  ];
}

/** Background element of a character's drawing. */
const BACKGROUND = /(?<=<g id="art"[^>]*>)<rect [^>]*>/;

/** Draws a scene of a work, by names such as "winter-duke/image" or "characters/…/image". */
export async function drawSituation(name: string): Promise<string> {
  // Reversing lets the folder be optional, since the image id and work id are always the last two
  // parts.
  const [imageId = "", workId = "", folder] = name.split("/").reverse();
  const random = createRandom(imageId);
  // Pictures of collections are numbered; consecutive numbers get different views.
  const ofCollection = /^image-(\d+)$/.exec(imageId)?.[1];
  const number = Number(ofCollection ?? Math.floor(random.between(0, 100)));
  const isCharacter = folder === "characters";
  const character = isCharacter ? characters.find(({ id }) => id === workId) : undefined;
  const { genre } = character ?? stories.find(({ id }) => id === workId) ?? {};
  const scene = drawScene(
    `${workId}/${imageId}`,
    genre && BACKGROUNDS[genre][Math.floor(number / 2) % BACKGROUNDS[genre].length],
  );

  // Odd numbers of a collection show the bare scene, except for characters without a face on a
  // cover, who always get their portrait. For a story, image-3 is a scene, while image-2 is the
  // cover cropped to VIEWS[1]. Halving the number matters because only even ones reach the cover,
  // which would otherwise skip half of the views.
  async function choose(): Promise<[drawing: string, view: View]> {
    const { face, storyId } = character ?? {};
    // Generated pictures always show a character.
    if (ofCollection && number % 2 && (face || !isCharacter)) return [scene, FULL_VIEW];
    if (face) return [await drawWork("stories")(`${storyId}/art`), chooseViewOf(face, random)];
    if (isCharacter) {
      const portrait = await drawWork("characters")(`${workId}/art`);
      return [portrait.replace(BACKGROUND, () => scene), VIEWS[number % VIEWS.length] ?? FULL_VIEW];
    }
    return [
      await drawWork("stories")(`${workId}/art`),
      VIEWS[Math.floor(number / 2) % VIEWS.length] ?? FULL_VIEW,
    ];
  }

  const [drawing, [left, top, width]] = await choose();
  // Only the first matching header is changed, so an SVG nested inside keeps its own. The tint
  // goes before the final closing tag, which paints it over everything else.
  return drawing
    .replace(
      /viewBox="[^"]*" width="600" height="900"/,
      `viewBox="${left} ${top} ${width} ${width * (4 / 3)}" width="600" height="800"`,
    )
    .replace(
      /<\/svg>\s*$/,
      `<rect width="600" height="900" fill="${random.pick(LIGHT_COLORS)}" opacity=".16"/></svg>`,
    );
}

const SIZE = { width: 600, height: 800 };

/** Record of a generated picture. */
export function createSituationImage({ folder, _id }: Pick<DirectoryRoom["work"], "folder" | "_id">) {
  const imageId = randomUUID();
  return {
    requestId: randomUUID(),
    status: "completed",
    imageId,
    imageUrl: `/cdn/situations/${folder}/${_id}/${imageId}.webp`,
    metadata: SIZE,
  } satisfies SituationImage;
}
