import { characters } from "../../seed/characters";
import { holdStill } from "./drawFrames";
import { cutSquare, drawWork, hideTitle } from "./drawWork";
import { readDrawing } from "./readDrawing";

const drawOwn = drawWork("characters");

/** A cover is 600 wide and 900 high. */
const LOWEST_SQUARE = 300;

/** A character's own portrait, else their face on the cover of their story. In a "banner" it stands above the words. */
export async function drawCharacter(name: string): Promise<string> {
  const [id, shape] = name.split("/");
  const { face, storyId } = characters.find((character) => character.id === id) ?? {};
  const cover = face && (await readDrawing(`stories/${storyId}`));
  if (!cover) return drawOwn(name);
  const [left, top, side] = face;
  const drawing = hideTitle(holdStill(cover));
  return shape === "banner"
    ? cutSquare(drawing, Math.min(top + side * 0.15, LOWEST_SQUARE))
    : cutSquare(drawing, top, left, side);
}
