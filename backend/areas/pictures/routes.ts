import { notionists } from "@dicebear/collection";
import { createAvatar } from "@dicebear/core";
import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { type Cover, drawCover } from "../../covers/drawCover";
import { drawMovingCover } from "../../covers/drawMovingCover";
import { characters } from "../../seed/characters";
import { stories } from "../../seed/stories";
import { drawSituation } from "../situationImages/drawSituation";
import { drawBadge } from "./drawBadge";
import { drawEmptyCase } from "./drawEmptyCase";
import { drawGenerating } from "./drawGenerating";
import { drawModel, drawRarity, drawStat } from "./drawIcons";
import { drawLoginPicture } from "./drawLoginPicture";
import { drawMaintenance } from "./drawMaintenance";
import { drawOriginalsBadge } from "./drawOriginalsBadge";
import { drawOriginalsLogo, drawOriginalsStrip } from "./drawOriginalsMarks";
import { drawPack } from "./drawPack";
import { drawReward } from "./drawReward";
import { drawStatChange } from "./drawStatChange";
import { drawTag } from "./drawTag";

const BACKGROUNDS = ["ffd5dc", "d1d4f9", "c0e8d5", "ffe2b8", "e4d3f5", "cfe8f7"];

const drawPortrait = (seed: string) =>
  createAvatar(notionists, { seed, size: 600, backgroundColor: BACKGROUNDS }).toString();

/** "id/square.svg" or "id/portrait.svg". */
const drawWork = (seeds: ({ id: string } & Cover)[]) => (name: string) => {
  const [id, file = ""] = name.split("/");
  const seed = seeds.find((each) => each.id === id);
  return seed ? drawCover(seed.id, seed, file.startsWith("portrait") ? "portrait" : "square") : drawBlank();
};

/** Stands for a picture that is missing: a quiet face on grey. */
const drawBlank = () => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120">
<rect width="120" height="120" fill="#E5E5E5"/>
<g fill="none" stroke="#A3A3A3" stroke-width="5" stroke-linecap="round">
<path d="M44 50v6M76 50v6M44 74q16 13 32 0"/></g></svg>`;

/** The dice game's world, for its banner. */
const drawGame = () =>
  drawCover("arpg", { scene: "gate", palette: "violet" }, "square").replace(
    "</svg>",
    `<g transform="rotate(-14 150 250)"><rect x="112" y="212" width="76" height="76" rx="14" fill="#FFF4D6"/>
${[
  [134, 234],
  [166, 234],
  [150, 250],
  [134, 266],
  [166, 266],
]
  .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="7" fill="#FF4432"/>`)
  .join("")}</g></svg>`,
  );

const GRAPHICS: Record<string, () => string> = {
  "graphics/alarm/welcome_pebbit.webp": drawReward,
  "arpg/entry.webp": drawGame,
  "image-generation/image_generate_light.webp": () => drawGenerating(false),
  "image-generation/image_generate_dark.webp": () => drawGenerating(true),
  "graphics/badge/originals.svg": drawOriginalsBadge,
  "graphics/badge/originals-logo.svg": drawOriginalsLogo,
  "graphics/badge/originals-strip.svg": drawOriginalsStrip,
};

const drawGraphics = (name: string) =>
  GRAPHICS[name]?.() ??
  drawLoginPicture(name) ??
  drawEmptyCase(name.replace("graphics/empty/", "")) ??
  drawBlank();

const DRAWINGS = {
  tavio: drawGraphics,
  portraits: drawPortrait,
  stories: drawWork(stories),
  characters: drawWork(characters),
  models: drawModel,
  rarities: drawRarity,
  stats: drawStat,
  packs: drawPack,
  situations: (name: string) => drawSituation(name) ?? drawBlank(),
  tags: drawTag,
  "image-1770613027602_0.webp": drawMaintenance,
  "image-1769400245407_0.webp": () => drawStatChange("fall"),
  "image-1769400245407_1.webp": () => drawStatChange("rise"),
};

const isDrawn = (folder: string): folder is keyof typeof DRAWINGS => Object.hasOwn(DRAWINGS, folder);

function drawPicture(path: string) {
  const [folder = "", ...name] = path.split("/");
  return isDrawn(folder) ? DRAWINGS[folder](name.join("/")) : drawBlank();
}

/** The image service's blurred copy, without the edges that a blur makes pale. */
const drawBlurred = (path: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="60 60 480 480">
<filter id="blur"><feGaussianBlur stdDeviation="24"/></filter>
<g filter="url(#blur)">${drawPicture(path)}</g></svg>`;

const HEADERS = { "Cache-Control": "public, max-age=86400", "Access-Control-Allow-Origin": "*" };

export const pictureRoutes: Area = ({ app }) => {
  const add = (path: string, draw: (path: string) => string) =>
    app.get<{ Params: { "*": string } }>(path, ({ params }, reply) => {
      reply.headers(HEADERS).type("image/svg+xml").send(draw(params["*"]));
    });
  for (const shape of ["portrait", "square"] as const) {
    app.get<{ Params: { id: string } }>(
      `/cdn/stories/:id/${shape}-animated.png`,
      async ({ params }, reply) => {
        const story = stories.find(({ id }) => id === params.id);
        if (!story) throw notFound("picture");
        reply.headers(HEADERS).type("image/png");
        return drawMovingCover(story.id, story, shape);
      },
    );
  }
  app.get("/cdn/badges/talk.json", (_request, reply) => reply.headers(HEADERS).send(drawBadge()));
  add("/cdn/*", drawPicture);
  add("/cdn-cgi/image/:settings/cdn/*", drawBlurred);
};
