import { createRandom } from "../../covers/random";
import { drawWork } from "../pictures/drawWork";

const LIGHTS = ["#FFB36B", "#6B8CFF", "#FF7FA8", "#5FD0B8", "#B58CFF", "#FFE08A"];

/** "winter-duke/image" or "characters/…/image": a moment of the work, seen closer and in another light. */
export async function drawSituation(name: string): Promise<string> {
  const [imageId = "", workId = "", folder] = name.split("/").reverse();
  const { between, pick } = createRandom(imageId);
  const width = between(330, 480);
  const view = [between(0, 600 - width), between(130, 760 - width * (4 / 3)), width, width * (4 / 3)];
  const drawing = await drawWork(folder === "characters" ? folder : "stories")(`${workId}/square`);
  return drawing
    .replace(
      /viewBox="[^"]*" width="600" height="600"/,
      `viewBox="${view.join(" ")}" width="600" height="800"`,
    )
    .replace(/<\/svg>\s*$/, `<rect width="600" height="900" fill="${pick(LIGHTS)}" opacity=".16"/></svg>`);
}
