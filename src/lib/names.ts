/** One ASCII punctuation mark. */
export const SPECIAL_WORD_REGEX = /[!-/:-@[-`{-~]/;
/** A consonant or a vowel that forms no syllable. */
export const KOREAN_CONSONANT_VOWEL_REGEX = /[ㄱ-ㅎㅏ-ㅣ]/;
const WHITE_SPACE_REGEX = /[\s\b]/;
/** Signs, arrows, dingbats and emoji; kana, jamo and ideographs are letters. */
export const EMOJI_REGEX =
  /(\u00a9|\u00ae|(?![\u3041-\u3096\u309d\u309e\u30a1-\u30fa\u30fcㄱ-ㅎㅏ-ㅣ])[\u2000-\u3300]|[\ud83c-\ud83e][\ud000-\udfff])/;

export const IMAGE_URL_REGEX = /!\[.*?\]\(.*?\.(png|jpg|jpeg|gif|webp)\)/i;
export const IMAGE_PARSER_REGEX = /!\[(.*?)\]\((.*?)\)/;
/** The asterisks at both ends of a text. */
export const WITH_EM_TAG_REGEX = /^\*+|\*+$/g;

const REFUSED = [SPECIAL_WORD_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, WHITE_SPACE_REGEX, EMOJI_REGEX];

/** True when a name is NOT allowed. */
export const validateNickname = (name: string): boolean => REFUSED.some((pattern) => pattern.test(name));
