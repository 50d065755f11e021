/*
 * Draws a landscape as SVG text from a name alone. The name seeds one random source, which picks
 * the palette, then the scene unless the caller sets it, and is then passed on to the scene for
 * its details. The result is a sky gradient with the scene over it, cropped to 2 : 3.
 */
import { createRandom } from "./random";
import { type Palette, scenes } from "./scenes";
import { HEIGHT, WIDTH } from "./shapes";

/**
 * The first two colours are the top and horizon of the sky; the scene receives the whole palette,
 * so the order matters. Adding, removing or moving a palette can change the pictures of existing
 * names.
 */
const palettes = {
  night: ["#0F1B3D", "#40407A", "#1F2A55", "#17203F", "#0B1024", "#FFE29A"],
  dusk: ["#2B2D5B", "#F08A7B", "#8A5A83", "#5C3B66", "#2A1B3D", "#FFD9A0"],
  dawn: ["#6C7BC4", "#FFD0B5", "#9A93C9", "#6E6AA6", "#3A3B70", "#FFF3D6"],
  mint: ["#BFE8E0", "#F7F3E3", "#9CCFC0", "#5FA393", "#2F6B62", "#FFF7D1"],
  ink: ["#F2E9DA", "#DCCDB5", "#A9A08C", "#6D6A5E", "#2E2E2B", "#D9533F"],
  rose: ["#5B2A4E", "#F3B6C0", "#C77C95", "#8E4B70", "#3E1C3A", "#FFE3E8"],
  sea: ["#3E6C96", "#FFC9A3", "#4C86A8", "#2F6286", "#173A57", "#FFF1C9"],
  spring: ["#A9D3F2", "#FBE7EC", "#B8D8A8", "#F3EDE2", "#7DAF7A", "#F7B6C8"],
  violet: ["#1B1040", "#5B2F9A", "#3A1F70", "#24134A", "#0D0620", "#8DF3E4"],
  ember: ["#240A12", "#B23A2E", "#6B1F28", "#42131C", "#17060B", "#FFB45C"],
  jade: ["#0E2F2C", "#4FA08B", "#1F5A50", "#15423B", "#081F1C", "#F4E7B0"],
  cream: ["#F7D9B8", "#FFF4E2", "#E3B98F", "#C28F68", "#7A5039", "#FFFDF6"],
  cobalt: ["#0B1E5B", "#3C7BEA", "#1C46A8", "#12307C", "#081747", "#E6F1FF"],
} as const satisfies Record<string, Palette>;

/**
 * Follows from the scenes themselves, so a new scene needs no change here.
 */
export type SceneName = keyof typeof scenes;

const values = <Value>(record: Record<string, Value>) => Object.values(record);

/** Draws a landscape for works without a drawing, always the same for a name. */
export function drawScene(name: string, kind?: SceneName): string {
  const random = createRandom(name);
  const colors = random.pick(values(palettes));
  const scene = kind ? scenes[kind] : random.pick(values(scenes));
  const [top, horizon] = colors;
  // Half of the width that the crop leaves over, which centres the visible part.
  const left = (WIDTH - HEIGHT / 1.5) / 2;
  // The outer element has a plain 600 by 900 coordinate system. The inner one maps the crop onto
  // it, and as both are 2 : 3, nothing is distorted.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 900" width="600" height="900">
<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset=".72" stop-color="${horizon}"/></linearGradient></defs>
<svg viewBox="${left} 0 ${HEIGHT / 1.5} ${HEIGHT}" width="600" height="900">
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>${scene(random, colors)}</svg></svg>`;
}
