import { minBy, range } from "es-toolkit";
import type { World } from "../../world";
import { endingLights } from "../endings/endingLights";
import type { WorkText } from "./WorkText";

/** By work and ending, also of those that were taken out: whoever has reached one keeps its card. */
const createLights = () => new Map<string, Map<string, number>>();

/** Gives each new ending's card a light that no other one has. The known ones keep theirs, wherever they move. */
export function lightEndings(world: World, workId: string, text: WorkText): WorkText {
  const all = world.part(createLights);
  const lights = all.get(workId) ?? new Map<string, number>();
  all.set(workId, lights);
  for (const { id } of text.endings.filter((ending) => !lights.has(ending.id))) {
    const taken = text.endings.map((ending) => lights.get(ending.id));
    const free = range(1, endingLights.length + 1).filter((light) => !taken.includes(light));
    // One that was never given, else the one that was given longest ago.
    const given = [...lights.values()];
    lights.set(id, minBy(free, (light) => given.lastIndexOf(light)) ?? 1);
  }
  return { ...text, endings: text.endings.map((ending) => ({ ...ending, light: lights.get(ending.id) })) };
}
