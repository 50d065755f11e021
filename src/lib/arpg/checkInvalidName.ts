/*
 * Judges a name by its length and by forbidden patterns; true means that it is refused.
 */
import { EMOJI_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, SPECIAL_WORD_REGEX } from "@/lib/namePatterns";

const INVALID_PATTERNS = [SPECIAL_WORD_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, EMOJI_REGEX];

/**
 * Length is in UTF-16 units, and both 2 and 12 are still allowed.
 */
export const checkInvalidName = (name: string): boolean =>
  name.length < 2 || name.length > 12 || INVALID_PATTERNS.some((pattern) => pattern.test(name));
