import { drawScene } from "../../covers/drawScene";
import { holdStill } from "./drawFrames";
import { readDrawing } from "./readDrawing";

/** The part of a work's drawing that small lists and banners show. They write the title themselves. */
const cutSquare = (drawing: string, top: number) =>
  drawing
    .replace(
      /viewBox="[^"]*" width="600" height="900"/,
      `viewBox="0 ${top} 600 600" width="600" height="600"`,
    )
    .replace('<g id="title"', '<g id="title" display="none"');

/** Draws "winter-duke/portrait", "winter-duke/square" and, with "-animated", the same in motion. */
export const drawWork =
  (folder: string, squareTop = 160) =>
  async (name: string): Promise<string> => {
    const [id = "", shape = "portrait"] = name.split("/");
    const drawing = (await readDrawing(`${folder}/${id}`)) ?? drawScene(id);
    const cut = shape.startsWith("square") ? cutSquare(drawing, squareTop) : drawing;
    return shape.endsWith("-animated") ? cut : holdStill(cut);
  };
