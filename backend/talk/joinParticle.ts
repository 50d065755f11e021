import { josa } from "es-hangul";

export type Particle = Parameters<typeof josa>[1];

/** Latin names that end in a consonant to Korean ears, with a word that ends alike: Ariel, Michelle; Kevin, Jane, Jack, but not Mark. */
const SOUNDS: [RegExp, string][] = [
  [/le?$/, "엘"],
  [/(?:[mn]e?|ng|(?:^|[^aeiou])[aeiou](?:ck|tt|[bckpt]))$/, "음"],
];

/** A word with the particle that fits its last sound. */
export function joinParticle(word: string, particle: Particle): string {
  const sound = SOUNDS.find(([end]) => end.test(word))?.[1];
  return sound ? word + josa.pick(sound, particle) : josa(word, particle);
}
