import { fillKnown } from "./fillKnown";

/** Knows the words for a text's blanks; those without one are left out. */
export function createBlanks(words: Record<string, string | undefined>) {
  return {
    canFill: (text: string) => [...text.matchAll(/\{(\w+)/g)].every(([, key = ""]) => words[key]),
    fill: (text: string) => fillKnown(text, words).replace(/\{\w+(?:\|[^}]+)?\}/g, ""),
  };
}
