import { drawScene, type SceneName } from "../../covers/drawScene";
import { createRandom, type Random } from "../../covers/random";
import { characters } from "../../seed/characters";
import { stories } from "../../seed/stories";
import type { GenreName } from "../../seed/stories/genres";
import { drawWork } from "../pictures/drawWork";

const LIGHTS = ["#FFB36B", "#6B8CFF", "#FF7FA8", "#5FD0B8", "#B58CFF", "#FFE08A"];
const COVER = { width: 600, height: 900 };

/** Where the moments of a genre take place. */
const PLACES: Record<GenreName, SceneName[]> = {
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

type View = [left: number, top: number, width: number];

const WHOLE: View = [0, 60, 600];
const VIEWS: View[] = [WHOLE, [190, 170, 300], [150, 250, 450], [110, 90, 440]];

const within = (value: number, most: number) => Math.min(Math.max(0, value), most);

/** One who has no portrait of their own is seen where they stand on the cover of their story. */
function chooseViewOf([left, top, side]: View, { between }: Random): View {
  const width = between(side * 0.75, Math.min(COVER.width, side * 2));
  const height = width * (4 / 3);
  return [
    within(left + side / 2 - width * (between(36, 64) / 100), COVER.width - width),
    within(top + side / 2 - height * (between(34, 56) / 100), COVER.height - height),
    width,
  ];
}

/** Each character's drawing begins with what lies behind them. */
const BACKGROUND = /(?<=<g id="art"[^>]*>)<rect [^>]*>/;

/** "winter-duke/image" or "characters/…/image": a moment of the work, in a place and a light of its own. */
export async function drawSituation(name: string): Promise<string> {
  const [imageId = "", workId = "", folder] = name.split("/").reverse();
  const random = createRandom(imageId);
  // The pictures of a collection are numbered. Neighbours show different things.
  const ofCollection = /^image-(\d+)$/.exec(imageId)?.[1];
  const number = Number(ofCollection ?? Math.floor(random.between(0, 100)));
  const isCharacter = folder === "characters";
  const character = isCharacter ? characters.find(({ id }) => id === workId) : undefined;
  const { genre } = character ?? stories.find(({ id }) => id === workId) ?? {};
  const scene = drawScene(
    `${workId}/${imageId}`,
    genre && PLACES[genre][Math.floor(number / 2) % PLACES[genre].length],
  );

  async function choose(): Promise<[drawing: string, view: View]> {
    const { face, storyId } = character ?? {};
    // A cover holds few views. But who has a moment drawn wants to see who was there.
    if (ofCollection && number % 2 && (face || !isCharacter)) return [scene, WHOLE];
    if (face) return [await drawWork("stories")(`${storyId}/art`), chooseViewOf(face, random)];
    if (isCharacter) {
      const portrait = await drawWork("characters")(`${workId}/art`);
      return [portrait.replace(BACKGROUND, () => scene), VIEWS[number % VIEWS.length] ?? WHOLE];
    }
    return [
      await drawWork("stories")(`${workId}/art`),
      VIEWS[Math.floor(number / 2) % VIEWS.length] ?? WHOLE,
    ];
  }

  const [drawing, [left, top, width]] = await choose();
  return drawing
    .replace(
      /viewBox="[^"]*" width="600" height="900"/,
      `viewBox="${left} ${top} ${width} ${width * (4 / 3)}" width="600" height="800"`,
    )
    .replace(
      /<\/svg>\s*$/,
      `<rect width="600" height="900" fill="${random.pick(LIGHTS)}" opacity=".16"/></svg>`,
    );
}
