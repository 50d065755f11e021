import { type Cover, drawCover } from "../../covers/drawCover";
import { type PaletteName, palettes } from "../../covers/palettes";
import { createRandom } from "../../covers/random";
import { stories } from "../../seed/stories";

const LIGHTS = Object.keys(palettes) as PaletteName[];
const HAIR = [undefined, "2B1B17", "4A3728", "C9A26B", "8E2F3C", "B9C4DB"];

/** "story/image.svg": a moment of the story, in its place but in another light, often with somebody in it. */
export function drawSituation(name: string): string | undefined {
  const [storyId, file = ""] = name.split("/");
  const story = stories.find(({ id }) => id === storyId);
  if (!story) return undefined;
  const { pick } = createRandom(file);
  const moment: Cover = { scene: story.scene, palette: pick(LIGHTS), hair: pick(HAIR) };
  return drawCover(file, moment, "tile");
}
