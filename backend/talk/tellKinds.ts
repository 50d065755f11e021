import { readFileSync } from "node:fs";
import { join } from "node:path";
import { EXAMPLES } from "./examples/readExamples";
import { getForms, withAnyEnd } from "./forms";

const FIRST_KIND = 0xe000;
const toSign = (kind: number) => String.fromCharCode(FIRST_KIND + kind);
export const isKind = (letter: string) => letter >= "\ue000" && letter < "\uf000";

/** Words that are used alike, a line for each kind. Some are patterns: "\d\d알". */
const words = readFileSync(join(EXAMPLES, "words.txt"), "utf8")
  .trim()
  .split("\n")
  .flatMap((line, kind) => line.split(" ").map((word) => ({ word, sign: toSign(kind) })))
  .sort((a, b) => b.word.length - a.word.length);
/** The sign of the kind to which a word belongs. */
export const getSign = (word: string) => words.find((each) => each.word === word)?.sign ?? word;

const isPattern = ({ word }: { word: string }) => /[\\[(]/.test(word);

const patterns = words.filter(isPattern).map(({ word, sign }) => ({ found: new RegExp(word, "g"), sign }));
const known = new Map<string, string>();
for (const { word, sign } of words.filter((each) => !isPattern(each)))
  for (const form of getForms(word)) if (!known.has(form)) known.set(form, sign);
const LONGEST = Math.max(...[...known.keys()].map((form) => form.length));

/**
 * A text with the sign of its kind in the place of each known word. Longer words first: "남자친구" is no "친구".
 * Many leave spaces out, or put some in: "쉬는 시간" is "쉬는시간".
 */
export function tellKinds(text: string): string {
  const parts = patterns.reduce((told, { found, sign }) => told.replace(found, sign), text).split(" ");
  const letters = parts.join("");
  const starts = new Set<number>();
  for (let index = 0, part = 0; part < parts.length; part += 1) {
    starts.add(index);
    index += parts[part]?.length ?? 0;
  }
  let told = "";
  for (let index = 0; index < letters.length; ) {
    const isStart = starts.has(index);
    // One syllable is a word only where a word begins.
    const shortest = isStart || !/[가-힣]/.test(letters.charAt(index - 1)) ? 1 : 2;
    let length = Math.min(LONGEST, letters.length - index);
    let sign: string | undefined;
    for (; length >= shortest; length -= 1) {
      const word = letters.slice(index, index + length);
      sign = known.get(word) ?? known.get(withAnyEnd(word));
      if (sign) break;
    }
    told += (isStart ? " " : "") + (sign ?? letters.charAt(index));
    index += sign ? length : 1;
  }
  return told.trim();
}
