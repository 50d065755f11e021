import { drawScene } from "../../covers/drawScene";
import { holdStill } from "./drawFrames";
import { readDrawing } from "./readDrawing";

export const hideTitle = (drawing: string) =>
  drawing.replace('<g id="title"', '<g id="title" display="none"');

export const cutSquare = (drawing: string, top: number, left = 0, side = 600) =>
  drawing.replace(
    /viewBox="[^"]*" width="600" height="900"/,
    `viewBox="${left} ${top} ${side} ${side}" width="600" height="600"`,
  );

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
