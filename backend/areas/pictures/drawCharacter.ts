import { characters } from "../../seed/characters";
import { removeAnimations } from "./drawFrames";
import { cutSquare, drawWork, hideTitle } from "./drawWork";
import { readDrawing } from "./readDrawing";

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
