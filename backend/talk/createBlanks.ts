import { josa } from "es-hangul";

type Particle = Parameters<typeof josa>[1];

/** Fills {it} or, with a particle that bends to the word, {it|을/를}. */
export function createBlanks(words: Record<string, string | undefined>) {
  return {
    canFill: (text: string) => [...text.matchAll(/\{(\w+)/g)].every(([, key = ""]) => words[key]),
    fill: (text: string) =>
      text.replace(/\{(\w+)(?:\|([^}]+))?\}/g, (_whole, key: string, particle?: string) =>
        particle ? josa(words[key] ?? "", particle as Particle) : (words[key] ?? ""),
      ),
  };
}
