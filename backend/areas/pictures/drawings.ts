import { readFile } from "node:fs/promises";
import { join, sep } from "node:path";
import { drawScene } from "../../covers/drawScene";
import { characters } from "../../seed/characters";
import { removeAnimations } from "./drawFrames";

/** SVG text, or the bytes of a finished picture. */
export type Drawing = string | Buffer;

const FOLDER = join("backend", "pictures");

async function read(name: string): Promise<string | undefined> {
  const file = join(FOLDER, name);
  if (!file.startsWith(FOLDER + sep)) return undefined;
  return readFile(file, "utf8").catch(() => undefined);
}

/** Reads an SVG of `backend/pictures` by names such as "avatars/cat". */
export const readDrawing = (name: string) => read(`${name}.svg`);

/** Reads a Lottie animation of the same folder. */
export const readAnimation = (name: string) => read(`${name}.json`);

export const hideTitle = (drawing: string) =>
  drawing.replace('<g id="title"', '<g id="title" display="none"');

const cut = (drawing: string, viewBox: number[], height: number) =>
  drawing.replace(
    /viewBox="[^"]*" width="600" height="900"/,
    `viewBox="${viewBox.join(" ")}" width="600" height="${height}"`,
  );

export const cutSquare = (drawing: string, top: number, left = 0, side = 600) =>
  cut(drawing, [left, top, side, side], 600);

/** Section in 16 : 9 with the drawing's full width. */
export const cutWide = (drawing: string, top: number) => cut(drawing, [0, top, 600, 338], 338);

/**
 * Draws "winter-duke/portrait". Other variants are "art" without the title, and "square" with its middle. Add
 * "-animated" for animations.
 */
export const drawWork =
  (folder: string, squareTop = 160) =>
  async (name: string): Promise<string> => {
    const [id = "", shape = "portrait"] = name.split("/");
    let drawing = (await readDrawing(`${folder}/${id}`)) ?? drawScene(id);
    if (!shape.startsWith("portrait")) drawing = hideTitle(drawing);
    if (shape.startsWith("square")) drawing = cutSquare(drawing, squareTop);
    return shape.endsWith("-animated") ? drawing : removeAnimations(drawing);
  };

const drawOwn = drawWork("characters");

/** A cover is 600 wide and 900 high. */
const MAX_SQUARE_TOP = 300;

/** A character's portrait, or their face on the story's cover. In a "banner" the face is above the text. */
export async function drawCharacter(name: string): Promise<string> {
  const [id, shape] = name.split("/");
  const { face, storyId } = characters.find((character) => character.id === id) ?? {};
  const cover = face && (await readDrawing(`stories/${storyId}`));
  if (!cover) return drawOwn(name);
  const [left, top, side] = face;
  const drawing = hideTitle(removeAnimations(cover));
  return shape === "banner"
    ? cutSquare(drawing, Math.min(top + side * 0.15, MAX_SQUARE_TOP))
    : cutSquare(drawing, top, left, side);
}
