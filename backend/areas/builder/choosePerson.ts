/*
 * Settles who is drawn for an author's texts: sex first, because it filters the portraits, then
 * the possible clothes, then the face, and the clothes last, since they must come from another
 * portrait than the face. What the texts describe goes before the defaults of the genre, and
 * `turn` varies the choice among what is left.
 */
import { isEqual } from "es-toolkit";
import {
  everydayClothes,
  everydayFaces,
  everydayHair,
  genreClothes,
  hairMotifs,
  type Look,
  specialClothes,
  specialFaces,
} from "../../seed/coverMotifs";
import type { GenreName } from "../../seed/stories/genres";
import { findMotifs } from "./findMotifs";
import { findSex } from "./findSex";
import { takeTurn } from "./takeTurn";

const allClothes = { ...everydayClothes, ...specialClothes };

/** Somebody as an author's texts tell of them, another one at each turn: whose face, in whose clothes. */
export function choosePerson(texts: string[], genre: GenreName, turn: number) {
  const sex = findSex(texts) ?? takeTurn(turn, ["woman", "man"], 1);
  // A look without a sex suits everybody.
  const list = (looks: Record<string, Look>, names = Object.keys(looks)) =>
    names.filter((name) => [undefined, sex].includes(looks[name]?.sex));
  const findTold = (looks: Record<string, Look>) =>
    findMotifs(Object.fromEntries(list(looks).map((name) => [name, looks[name]?.words ?? ""])), texts);

  const toldClothes = findTold(allClothes);
  const wardrobe =
    toldClothes.length > 0
      ? toldClothes
      : list(allClothes, genreClothes[genre] ?? Object.keys(everydayClothes));
  // Special faces are tried before everyday ones.
  const toldFaces = [specialFaces, everydayFaces].map(findTold).find((told) => told.length > 0);
  // In their own clothes they would be somebody who is known already.
  const face =
    takeTurn(turn, toldFaces ?? list(everydayFaces).filter((each) => !isEqual(wardrobe, [each]))) ?? "";
  // Leaves out the portrait that lent the face. If that was the only fitting one, everyday clothes
  // step in, and `isAtWork` is false unless the texts describe those too.
  const takeOther = (choice: string[]) =>
    takeTurn(
      turn,
      choice.filter((each) => each !== face),
      1,
    );
  const clothes = takeOther(wardrobe) ?? takeOther(list(everydayClothes)) ?? "";

  const { hair, rise = 0 } = specialFaces[face] ?? {};
  const [toldHair] = findMotifs(hairMotifs, texts);
  const usualHair = face in everydayFaces ? takeTurn(turn, everydayHair, 1) : hair;
  return { face, clothes, hair: toldHair ?? usualHair, rise, isAtWork: toldClothes.includes(clothes) };
}
