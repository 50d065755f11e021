import { blendPortraits } from "../../covers/blendPortraits";
import { drawScene } from "../../covers/drawScene";
import { standBefore } from "../../covers/standBefore";
import { sceneMotifs } from "../../seed/coverMotifs";
import { genres } from "../../seed/stories/genres";
import { cutSquare, readDrawing } from "../pictures/drawings";
import { choosePerson } from "./choosePerson";
import { findMotifs } from "./findMotifs";
import { takeTurn } from "./takeTurn";
import type { WorkText } from "./WorkText";

/** The part of a cover that shows its face. */
const FACE_TOP = 245;

const readPortrait = async (name: string) => (await readDrawing(`characters/${name}`)) ?? "";

/** Draws somebody as an author's words tell of them, before the place where it happens; a character's picture is their face. */
export async function drawCover(isStory: boolean, text: WorkText, turn: number): Promise<string> {
  const { name, teaser, situation, genre, tags, cast } = text;
  const about = [name, teaser, tags.join(" "), situation];
  const { face, clothes, rise, ...look } = choosePerson([cast[0]?.manner ?? "", ...about], genre, turn);
  const person = blendPortraits(await readPortrait(face), await readPortrait(clothes), look);
  const scene = takeTurn(turn, findMotifs(sceneMotifs, [...about, genres[genre]]));
  const cover = standBefore(drawScene(`${name} ${turn}`, scene), person);
  return isStory ? cover : cutSquare(cover, FACE_TOP - rise);
}
