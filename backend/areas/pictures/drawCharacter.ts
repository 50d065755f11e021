import { characters } from "../../seed/characters";
import { holdStill } from "./drawFrames";
import { cutSquare, drawWork, hideTitle } from "./drawWork";
import { readDrawing } from "./readDrawing";

const drawOwn = drawWork("characters");

/** A character's own portrait, else their face on the cover of their story. */
export async function drawCharacter(name: string): Promise<string> {
  const [id] = name.split("/");
  const { face, storyId } = characters.find((character) => character.id === id) ?? {};
  const cover = face && (await readDrawing(`stories/${storyId}`));
  if (!cover) return drawOwn(name);
  const [left, top, side] = face;
  return cutSquare(hideTitle(holdStill(cover)), top, left, side);
}
