/**
 * Checks by plain substring, so a listed word also counts inside a longer one.
 */
const REFUSED_WORDS = ["씨발", "병신", "개새끼"];

export const hasRefusedWord = (text: string) => REFUSED_WORDS.some((word) => text.includes(word));
