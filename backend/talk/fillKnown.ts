import { josa } from "es-hangul";

type Particle = Parameters<typeof josa>[1];

/** Fills {it} or, with a particle that bends to the word, {it|을/를}. Blanks without a word stay. */
export const fillKnown = (text: string, words: Record<string, string | undefined>) =>
  text.replace(/\{(\w+)(?:\|([^}]+))?\}/g, (blank, key: string, particle?: string) => {
    const word = words[key];
    if (word === undefined) return blank;
    return particle ? josa(word, particle as Particle) : word;
  });
