/** Every syllable with this last consonant, for a pattern's brackets. */
export const endIn = (last: number) =>
  Array.from({ length: 399 }, (_, index) => String.fromCharCode(0xac00 + index * 28 + last)).join("");
