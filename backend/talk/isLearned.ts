import { readExamples } from "./examples/readExamples";
import type { Meaning } from "./listen";
import { toPlain } from "./toPlain";

const known = new Map<Meaning, Set<string>>();

/** Whether just this sentence stands among the examples of a meaning: what sounds like it may mean something else. */
export function isLearned(text: string, meaning: Meaning): boolean {
  const lines = known.get(meaning) ?? new Set(readExamples<Meaning>("heard")[meaning].map(toPlain));
  known.set(meaning, lines);
  return lines.has(toPlain(text));
}
