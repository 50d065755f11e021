import { josa } from "es-hangul";

export type Particle = Parameters<typeof josa>[1];

/** Latin names that end in a consonant to Korean ears, with a word that ends alike: Ariel, Michelle; Kevin, Jane, Jack, but not Mark. */
const SOUNDS: [RegExp, string][] = [
  [/le?$/, "엘"],
  [/(?:[mn]e?|ng|(?:^|[^aeiou])[aeiou](?:ck|tt|[bckpt]))$/, "음"],
];

/** The particle that fits a word's last sound. */
export const pickParticle = (word: string, particle: Particle): string =>
  josa.pick(SOUNDS.find(([end]) => end.test(word))?.[1] ?? word, particle);

export const joinParticle = (word: string, particle: Particle): string => word + pickParticle(word, particle);
