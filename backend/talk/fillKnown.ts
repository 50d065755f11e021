import { joinParticle, type Particle } from "./joinParticle";

/** Fills {it} or, with a particle that bends to the word, {it|을/를}. Blanks without a word stay. */
export const fillKnown = (text: string, words: Record<string, string | undefined>) =>
  text.replace(/\{(\w+)(?:\|([^}]+))?\}/g, (blank, key: string, particle?: string) => {
    const word = words[key];
    if (word === undefined) return blank;
    return particle ? joinParticle(word, particle as Particle) : word;
  });
