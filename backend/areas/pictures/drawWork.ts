import { drawScene } from "../../covers/drawScene";
import { holdStill } from "./drawFrames";
import { readDrawing } from "./readDrawing";

export const hideTitle = (drawing: string) =>
  drawing.replace('<g id="title"', '<g id="title" display="none"');

const cut = (drawing: string, viewBox: number[], height: number) =>
  drawing.replace(
    /viewBox="[^"]*" width="600" height="900"/,
    `viewBox="${viewBox.join(" ")}" width="600" height="${height}"`,
  );

export const cutSquare = (drawing: string, top: number, left = 0, side = 600) =>
  cut(drawing, [left, top, side, side], 600);

/** A part of 16 : 9, as wide as the drawing. */
export const cutWide = (drawing: string, top: number) => cut(drawing, [0, top, 600, 338], 338);

/**
 * Draws "winter-duke/portrait" and, for places that write over it, "winter-duke/art" without its title and
 * "winter-duke/square", its middle. With "-animated" they move.
 */
export const drawWork =
  (folder: string, squareTop = 160) =>
  async (name: string): Promise<string> => {
    const [id = "", shape = "portrait"] = name.split("/");
    let drawing = (await readDrawing(`${folder}/${id}`)) ?? drawScene(id);
    if (!shape.startsWith("portrait")) drawing = hideTitle(drawing);
    if (shape.startsWith("square")) drawing = cutSquare(drawing, squareTop);
    return shape.endsWith("-animated") ? drawing : holdStill(drawing);
  };
