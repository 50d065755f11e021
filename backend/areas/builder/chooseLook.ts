import { isEqual } from "es-toolkit";
import {
  everydayClothes,
  everydayFaces,
  everydayHair,
  genreClothes,
  hairKeywords,
  type Look,
  type Sex,
  sexWords,
  specialClothes,
  specialFaces,
} from "../../seed/coverKeywords";
import type { GenreName } from "../../seed/stories/genres";
import { matchMotifs } from "../imageGeneration/matchMotifs";

const sexByWord = new Map(
  Object.entries(sexWords).flatMap(([sex, words]) =>
    words.split(/\s+/).map((word) => [word, sex as Sex] as const),
  ),
);
// The longest first, so that "공작부인" isn't found as "공작".
const personWords = [...sexByWord.keys()]
  .sort((a, b) => b.length - a.length)
  // A single syllable must be a whole word: "형사" doesn't contain "형".
  .map((word) => (word.length > 1 ? word : `${word}(?=[이은의도]?(?![가-힣]))`))
  .join("|");

/** Allowed before a person word, as in "전남편". After other syllables it is part of another word: "보여주는". */
const PREFIX = "(?<![가-힣])(?:전|새|옛|큰|작은|친|양|시|막내|첫째|둘째|예비|동네|북부)?";
/** Skips objects of the sentence: "아내를 잃은 남자" is a man. */
const NO_OBJECT = "(?![가-힣]*(?:을|를|에게|한테|와|과|랑)(?![가-힣]))";
const PERSON = new RegExp(`${PREFIX}(${personWords})${NO_OBJECT}`, "g");

/** The sex of the last person named in the first text that names one. */
function findSex(texts: string[]): Sex | undefined {
  for (const text of texts) {
    const [, word = ""] = [...text.matchAll(PERSON)].at(-1) ?? [];
    if (word) return sexByWord.get(word);
  }
  return undefined;
}

/** The motifs found in the first text that has any. */
export function findMotifs<Name extends string>(motifs: Record<Name, string>, texts: string[]): Name[] {
  for (const text of texts) {
    const fitting = matchMotifs(motifs, text);
    if (fitting.length > 0) return fitting;
  }
  return [];
}

/** Picks one option after the other. `step` shifts each round, so that two lists combine in new ways. */
export const pickTurn = <Item>(turn: number, options: Item[], step = 0): Item | undefined =>
  options[(turn + step * Math.floor(turn / options.length)) % options.length];

const allClothes = { ...everydayClothes, ...specialClothes };

/** Chooses the portraits that lend face and clothes to a drawn person. */
export function chooseLook(texts: string[], genre: GenreName, turn: number) {
  const sex = findSex(texts) ?? pickTurn(turn, ["woman", "man"], 1);
  const listNames = (looks: Record<string, Look>, names = Object.keys(looks)) =>
    names.filter((name) => [undefined, sex].includes(looks[name]?.sex));
  const findDescribed = (looks: Record<string, Look>) =>
    findMotifs(Object.fromEntries(listNames(looks).map((name) => [name, looks[name]?.words ?? ""])), texts);

  const describedClothes = findDescribed(allClothes);
  const wardrobe =
    describedClothes.length > 0
      ? describedClothes
      : listNames(allClothes, genreClothes[genre] ?? Object.keys(everydayClothes));
  const describedFaces = [specialFaces, everydayFaces].map(findDescribed).find((names) => names.length > 0);
  // Face and clothes of one portrait would show a seeded character.
  const face =
    pickTurn(turn, describedFaces ?? listNames(everydayFaces).filter((name) => !isEqual(wardrobe, [name]))) ??
    "";
  const pickOther = (names: string[]) =>
    pickTurn(
      turn,
      names.filter((name) => name !== face),
      1,
    );
  const clothes = pickOther(wardrobe) ?? pickOther(listNames(everydayClothes)) ?? "";

  const { hair, rise = 0 } = specialFaces[face] ?? {};
  const [describedHair] = findMotifs(hairKeywords, texts);
  const defaultHair = face in everydayFaces ? pickTurn(turn, everydayHair, 1) : hair;
  return {
    face,
    clothes,
    hair: describedHair ?? defaultHair,
    rise,
    isAtWork: describedClothes.includes(clothes),
  };
}
