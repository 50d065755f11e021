import type { World } from "../../world";
import type { WorkText } from "./WorkText";

/** By work and ending, also of those that were taken out: whoever has reached one keeps its card. */
const createLights = () => new Map<string, Map<string, number>>();

/** Gives each new ending's card a light that no other one ever had. The known ones keep theirs, wherever they move. */
export function lightEndings(world: World, workId: string, text: WorkText): WorkText {
  const all = world.part(createLights);
  const lights = all.get(workId) ?? new Map<string, number>();
  all.set(workId, lights);
  for (const { id } of text.endings) if (!lights.has(id)) lights.set(id, lights.size + 1);
  return { ...text, endings: text.endings.map((ending) => ({ ...ending, light: lights.get(ending.id) })) };
}
