import { blendPortraits, type HairColor, hairColors } from "../../covers/blendPortraits";
import { drawScene } from "../../covers/drawScene";
import { standBefore } from "../../covers/standBefore";
import {
  everydayClothes,
  everydayFaces,
  hairMotifs,
  sceneMotifs,
  specialClothes,
  specialFaces,
} from "../../seed/coverMotifs";
import { genres } from "../../seed/stories/genres";
import { findFitting } from "../imageGeneration/findFitting";
import { cutSquare } from "../pictures/drawWork";
import { readDrawing } from "../pictures/readDrawing";
import type { WorkText } from "./WorkText";

/** Hair that is worn up has room above it. */
const FACE_TOP = 110;

const readPortrait = async (name = "") => (await readDrawing(`characters/${name}`)) ?? "";

/** Draws what an author's words tell of: somebody for a character, and before the place where it happens for a story. */
export async function drawCover(isStory: boolean, text: WorkText, turn: number): Promise<string> {
  const { name, teaser, situation, genre, tags, cast } = text;
  const words = [name, teaser, situation, ...tags, ...cast.map(({ manner }) => manner)].join(" ");
  /** Another one at each turn, of those that fit or else of all. */
  const take = <Name extends string>(fitting: Name[], others: Name[] = []): Name | undefined => {
    const choice = fitting.length > 0 ? fitting : others;
    return choice[turn % choice.length];
  };
  const face = take(findFitting({ ...everydayFaces, ...specialFaces }, words), Object.keys(everydayFaces));
  const isOther = (each: string) => each !== face;
  const clothes = take(
    findFitting({ ...everydayClothes, ...specialClothes }, words).filter(isOther),
    Object.keys(everydayClothes).filter(isOther),
  );
  const hair = take(findFitting(hairMotifs, words), Object.keys(hairColors) as HairColor[]);
  const person = blendPortraits(await readPortrait(face), await readPortrait(clothes), hair);
  if (!isStory) return cutSquare(person, FACE_TOP);
  const scene = take(findFitting(sceneMotifs, `${words} ${genres[genre]}`));
  return standBefore(drawScene(`${name} ${turn}`, scene), person);
}
