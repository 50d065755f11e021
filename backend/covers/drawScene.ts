import { palettes } from "./palettes";
import { createRandom } from "./random";
import { scenes } from "./scenes";
import { HEIGHT, WIDTH } from "./shapes";

export type SceneName = keyof typeof scenes;

const values = <Value>(record: Record<string, Value>) => Object.values(record);

/** Draws a landscape for works without a drawing, always the same for a name. */
export function drawScene(name: string, kind?: SceneName): string {
  const random = createRandom(name);
  const colors = random.pick(values(palettes));
  const scene = kind ? scenes[kind] : random.pick(values(scenes));
  const [top, horizon] = colors;
  const left = (WIDTH - HEIGHT / 1.5) / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 900" width="600" height="900">
<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset=".72" stop-color="${horizon}"/></linearGradient></defs>
<svg viewBox="${left} 0 ${HEIGHT / 1.5} ${HEIGHT}" width="600" height="900">
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>${scene(random, colors)}</svg></svg>`;
}
