import { isKind, tellKinds } from "./tellKinds";

/** No run of letters or kinds is longer, and no two words that belong together stand further apart. */
const LONGEST = 3;

const addRuns = (signs: string[], text: string) => {
  for (let start = 0; start < text.length; start += 1)
    for (let end = start + 1; end <= Math.min(start + LONGEST, text.length); end += 1)
      signs.push(text.slice(start, end));
};

/** Words that stand near each other, whatever ends them. */
const addNeighbours = (signs: string[], text: string) => {
  const words = text.split(" ").map((word) => word.slice(0, isKind(word.charAt(0)) ? 1 : 2));
  for (const [index, word] of words.entries()) {
    signs.push(`_${word}`);
    for (const next of words.slice(index + 1, index + 1 + LONGEST)) signs.push(`_${word}_${next}`);
  }
};

/** What tells a text's meaning: its letters in short runs, and the same with each known word as its kind. */
export function findSigns(text: string): string[] {
  const told = tellKinds(text);
  const found = [...told].filter(isKind);
  const signs: string[] = [];
  addRuns(signs, `^${text.replaceAll(" ", "")}$`);
  addRuns(signs, `^${told.replaceAll(" ", "")}$`);
  addNeighbours(signs, told);
  for (const [index, kind] of found.entries()) {
    signs.push(`${kind}~${text.slice(-1)}`, `${kind}~${text.slice(-2)}`);
    for (const other of found.slice(index + 1)) signs.push(`${kind}+${other}`);
  }
  return signs;
}
