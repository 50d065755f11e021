import { readExamples } from "./examples/readExamples";
import { toPlain } from "./toPlain";

const known = new Map<string, Set<string>>();

/** Whether just this sentence stands among the examples of a meaning: what sounds like it may mean something else. */
export function isLearned(text: string, folder: string, meaning: string): boolean {
  const key = `${folder}/${meaning}`;
  const lines = known.get(key) ?? new Set(readExamples(folder)[meaning]?.map(toPlain));
  known.set(key, lines);
  return lines.has(toPlain(text));
}
