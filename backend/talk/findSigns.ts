import { readFileSync } from "node:fs";
import { join } from "node:path";
import { EXAMPLES } from "./examples/readExamples";
import { forms } from "./forms";

const FIRST_KIND = 0xe000;
const LONGEST = { letters: 3, kinds: 4 };

/** Words that are used alike, a line for each kind. */
const kinds = readFileSync(join(EXAMPLES, "words.txt"), "utf8").trim().split("\n");
/** Longer words first: "남자친구" is no "친구". */
const words = kinds
  .flatMap((line, kind) => line.split(" ").map((word) => ({ word, kind })))
  .sort((a, b) => b.word.length - a.word.length);
const known = new RegExp(
  words.map(({ word }) => `(${word.length === 1 ? "(?<![가-힣])" : ""}${forms(word)})`).join("|"),
  "g",
);

const addRuns = (signs: string[], text: string, longest: number) => {
  for (let start = 0; start < text.length; start += 1)
    for (let end = start + 1; end <= Math.min(start + longest, text.length); end += 1)
      signs.push(text.slice(start, end));
};

/** What tells a text's meaning: its letters in short runs, and the same with each known word as its kind. */
export function findSigns(text: string): string[] {
  const found: string[] = [];
  const told = text.replace(known, (...match) => {
    const index = match.findIndex((group, place) => place > 0 && group !== undefined) - 1;
    const kind = String.fromCharCode(FIRST_KIND + (words[index]?.kind ?? 0));
    found.push(kind);
    return kind;
  });
  const signs: string[] = [];
  addRuns(signs, `^${text.replaceAll(" ", "")}$`, LONGEST.letters);
  addRuns(signs, `^${told.replaceAll(" ", "")}$`, LONGEST.kinds);
  for (const [index, kind] of found.entries()) {
    signs.push(`${kind}~${text.slice(-1)}`, `${kind}~${text.slice(-2)}`);
    for (const other of found.slice(index + 1)) signs.push(`${kind}+${other}`);
  }
  return signs;
}
