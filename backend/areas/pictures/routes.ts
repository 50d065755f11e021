import { notionists } from "@dicebear/collection";
import { createAvatar } from "@dicebear/core";
import type { Area } from "../../core/Area";
import { type Cover, drawCover } from "../../covers/drawCover";
import { characters } from "../../seed/characters";
import { stories } from "../../seed/stories";

const BACKGROUNDS = ["ffd5dc", "d1d4f9", "c0e8d5", "ffe2b8", "e4d3f5", "cfe8f7"];

const drawPortrait = (seed: string) =>
  createAvatar(notionists, { seed, size: 600, backgroundColor: BACKGROUNDS }).toString();

/** "id/square.svg", "id/portrait.svg" or "id/portrait-animated.svg". */
const drawWork = (seeds: ({ id: string } & Cover)[]) => (name: string) => {
  const [id, file = ""] = name.split("/");
  const seed = seeds.find((each) => each.id === id);
  return seed
    ? drawCover(
        seed.id,
        seed,
        file.startsWith("portrait") ? "portrait" : "square",
        file.includes("-animated"),
      )
    : drawBlank();
};

/** Stands for a picture that is missing: a quiet face on grey. */
const drawBlank = () => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120">
<rect width="120" height="120" fill="#E5E5E5"/>
<g fill="none" stroke="#A3A3A3" stroke-width="5" stroke-linecap="round">
<path d="M44 50v6M76 50v6M44 74q16 13 32 0"/></g></svg>`;

export const pictureRoutes: Area = ({ app }) => {
  const add = (path: string, draw: (name: string) => string) =>
    app.get<{ Params: Record<string, string> }>(path, ({ params }, reply) => {
      reply
        .header("Cache-Control", "public, max-age=86400")
        .header("Access-Control-Allow-Origin", "*")
        .type("image/svg+xml")
        .send(draw(params["*"] ?? params.name ?? ""));
    });
  add("/cdn/portraits/:name", drawPortrait);
  add("/cdn/stories/*", drawWork(stories));
  add("/cdn/characters/*", drawWork(characters));
  add("/cdn/*", drawBlank);
};
