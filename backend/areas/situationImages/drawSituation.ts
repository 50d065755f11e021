import { createRandom } from "../../covers/random";
import { characters } from "../../seed/characters";
import { drawWork } from "../pictures/drawWork";

const LIGHTS = ["#FFB36B", "#6B8CFF", "#FF7FA8", "#5FD0B8", "#B58CFF", "#FFE08A"];
const COVER = { width: 600, height: 900 };

type Random = ReturnType<typeof createRandom>;

const within = (value: number, most: number) => Math.min(Math.max(0, value), most);

/** Some part of the middle of a drawing. */
function chooseView({ between }: Random) {
  const width = between(330, 480);
  return [between(0, COVER.width - width), between(130, 760 - width * (4 / 3)), width, width * (4 / 3)];
}

/** One who has no portrait of their own is seen where they stand on the cover of their story. */
function chooseViewOf([left, top, side]: [number, number, number], { between }: Random) {
  const width = between(side * 0.75, Math.min(COVER.width, side * 2));
  const height = width * (4 / 3);
  return [
    within(left + side / 2 - width * (between(36, 64) / 100), COVER.width - width),
    within(top + side / 2 - height * (between(34, 56) / 100), COVER.height - height),
    width,
    height,
  ];
}

/** "winter-duke/image" or "characters/…/image": a moment of the work, seen closer and in another light. */
export async function drawSituation(name: string): Promise<string> {
  const [imageId = "", workId = "", folder] = name.split("/").reverse();
  const random = createRandom(imageId);
  const isCharacter = folder === "characters";
  const { face, storyId } = (isCharacter && characters.find(({ id }) => id === workId)) || {};
  const view = face ? chooseViewOf(face, random) : chooseView(random);
  const drawing = await drawWork(isCharacter && !face ? folder : "stories")(
    `${face ? storyId : workId}/square`,
  );
  return drawing
    .replace(
      /viewBox="[^"]*" width="600" height="600"/,
      `viewBox="${view.join(" ")}" width="600" height="800"`,
    )
    .replace(
      /<\/svg>\s*$/,
      `<rect width="600" height="900" fill="${random.pick(LIGHTS)}" opacity=".16"/></svg>`,
    );
}
