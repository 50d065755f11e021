import { drawScene } from "../../covers/drawScene";
import { removeAnimations } from "./drawFrames";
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
