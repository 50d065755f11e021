import { isKind, tellKinds } from "./tellKinds";

/** How many neighbours of a word count. */
const NEAR = 3;
/** The whole text counts as much as several of its parts. */
const WHOLE = ["=", "==", "==="];

const addRuns = (signs: string[], text: string, shortest: number, longest: number) => {
  for (let start = 0; start < text.length; start += 1)
    for (let end = start + shortest; end <= Math.min(start + longest, text.length); end += 1)
      signs.push(text.slice(start, end));
};

/** Words that stand near each other, whatever ends them. */
const addNeighbours = (signs: string[], text: string) => {
  const words = text.split(" ").map((word) => word.slice(0, isKind(word.charAt(0)) ? 1 : 2));
  for (const [index, word] of words.entries()) {
    signs.push(`_${word}`);
    for (const next of words.slice(index + 1, index + 1 + NEAR)) signs.push(`_${word}_${next}`);
  }
};

/** What tells a text's meaning: short runs of its syllables and of its words' kinds, and which words are near. */
export function findSigns(text: string): string[] {
  const told = tellKinds(text);
  const close = text.replaceAll(" ", "");
  // Whole, so that what was learned word for word is known for certain, whatever its parts mean elsewhere.
  const signs = WHOLE.map((sign) => sign + close);
  addRuns(signs, `^${close}$`, 1, 2);
  addRuns(signs, `^${told.replaceAll(" ", "")}$`, 1, 3);
  // Single vowels and consonants find a word again behind typos, dialects and endings.
  addRuns(signs, close.normalize("NFD"), 4, 4);
  addNeighbours(signs, told);
  return signs;
}
