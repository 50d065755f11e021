import { EMOJI_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, SPECIAL_WORD_REGEX } from "@/lib/namePatterns";

const REFUSED = [SPECIAL_WORD_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, EMOJI_REGEX];

/** True when a character can't bear this name. */
export const checkInvalidName = (name: string): boolean =>
  name.length < 2 || name.length > 12 || REFUSED.some((pattern) => pattern.test(name));
