import { type Sex, sexWords } from "../../seed/coverMotifs";

const sexes = Object.entries(sexWords).flatMap(([sex, words]) =>
  words.split(/\s+/).map((word) => [word, sex as Sex] as const),
);
const bySex = new Map(sexes);
// "공작부인" is no "공작".
const anybody = [...bySex.keys()]
  .sort((a, b) => b.length - a.length)
  // "형사" begins with no brother.
  .map((word) => (word.length > 1 ? word : `${word}(?=[이은의도]?(?![가-힣]))`))
  .join("|");

/** "전남편", "북부대공". Anywhere else they are parts of other words, as in "보여주는". */
const BEFORE = "(?<![가-힣])(?:전|새|옛|큰|작은|친|양|시|막내|첫째|둘째|예비|동네|북부)?";
/** Who is lost, met or talked to is somebody else: "아내를 잃은 남자". */
const IS_MEANT = "(?![가-힣]*(?:을|를|에게|한테|와|과|랑)(?![가-힣]))";
const SOMEBODY = new RegExp(`${BEFORE}(${anybody})${IS_MEANT}`, "g");

/** Whether the first text that tells it is of a woman or a man: whom it names last, the others stand beside. */
export function findSex(texts: string[]): Sex | undefined {
  for (const text of texts) {
    const [, word = ""] = [...text.matchAll(SOMEBODY)].at(-1) ?? [];
    if (word) return bySex.get(word);
  }
  return undefined;
}
