import { createRandom } from "../../covers/random";
import { drawWork } from "../pictures/drawWork";

const LIGHTS = ["#FFB36B", "#6B8CFF", "#FF7FA8", "#5FD0B8", "#B58CFF", "#FFE08A"];
const drawStory = drawWork("stories");

/** "story/image": a moment of the story, seen closer and in another light. */
export async function drawSituation(name: string): Promise<string> {
  const [storyId = "", imageId = ""] = name.split("/");
  const { between, pick } = createRandom(imageId);
  const width = between(330, 480);
  const view = [between(0, 600 - width), between(130, 760 - width * (4 / 3)), width, width * (4 / 3)];
  const drawing = await drawStory(`${storyId}/square`);
  return drawing
    .replace(
      /viewBox="[^"]*" width="600" height="600"/,
      `viewBox="${view.join(" ")}" width="600" height="800"`,
    )
    .replace(/<\/svg>\s*$/, `<rect width="600" height="900" fill="${pick(LIGHTS)}" opacity=".16"/></svg>`);
}
