/** ASCII punctuation. */
export const SPECIAL_WORD_REGEX = /[!-/:-@[-`{-~]/;
/** Single Korean consonants and vowels outside a syllable. */
export const KOREAN_CONSONANT_VOWEL_REGEX = /[ㄱ-ㅎㅏ-ㅣ]/;
const WHITE_SPACE_REGEX = /[\s\b]/;
/** Symbols and emoji, but no kana or Korean letters. */
export const EMOJI_REGEX =
  /(\u00a9|\u00ae|(?![\u3041-\u3096\u309d\u309e\u30a1-\u30fa\u30fcㄱ-ㅎㅏ-ㅣ])[\u2000-\u3300]|[\ud83c-\ud83e][\ud000-\udfff])/;

const INVALID_PATTERNS = [SPECIAL_WORD_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, WHITE_SPACE_REGEX, EMOJI_REGEX];

/** Returns true for INVALID names. */
export const validateNickname = (name: string): boolean =>
  INVALID_PATTERNS.some((pattern) => pattern.test(name));
