import {
  EMOJI_REGEX,
  KOREAN_CONSONANT_VOWEL_REGEX,
  SPECIAL_WORD_REGEX,
  WHITE_SPACE_REGEX,
} from "./namePatterns";

const REFUSED = [SPECIAL_WORD_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, WHITE_SPACE_REGEX, EMOJI_REGEX];

/** True when a name is NOT allowed. */
export const validateNickname = (name: string): boolean => REFUSED.some((pattern) => pattern.test(name));
