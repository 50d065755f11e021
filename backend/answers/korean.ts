import { josa } from "es-hangul";

export type Particle = Parameters<typeof josa>[1];

/** Latin endings that are pronounced with a final consonant, as in Michelle, Jane and Jack, with a Korean equivalent. */
const LATIN_FINALS: [RegExp, string][] = [
  [/le?$/, "엘"],
  [/(?:[mn]e?|ng|(?:^|[^aeiou])[aeiou](?:ck|tt|[bckpt]))$/, "음"],
];

/** Picks the particle's form by the word's last sound: "이/가" is "이" after "도윤". */
export const pickParticle = (word: string, particle: Particle): string =>
  josa.pick(LATIN_FINALS.find(([end]) => end.test(word))?.[1] ?? word, particle);

export const joinParticle = (word: string, particle: Particle): string => word + pickParticle(word, particle);

// Unicode lists the 28 finals of each pair of consonant and vowel in a row, the first without a consonant.
const FIRST_SYLLABLE = 0xac00;
const FINALS = 28;
const OPEN_SYLLABLES = 399;

export const endsInConsonant = (word: string) =>
  (word.charCodeAt(word.length - 1) - FIRST_SYLLABLE) % FINALS !== 0;

/** All syllables with one final consonant, for a character class: 4 is "ㄴ", 20 "ㅆ", 21 "ㅇ". */
export const listSyllables = (final: number) =>
  Array.from({ length: OPEN_SYLLABLES }, (_, index) =>
    String.fromCharCode(FIRST_SYLLABLE + index * FINALS + final),
  ).join("");
