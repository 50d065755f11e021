import { EMOJI_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, SPECIAL_WORD_REGEX } from "./names";

/** In pebbits. */
export const ARPG_PEBBIT_COST = {
  CHARACTER_CREATE: 50,
  CHARCTER_REROLL: 50,
  INTERVENE: 110,
  RESPAWN: 1000,
  /** Free once per card. */
  STAT_RANDOM_REDISTRIBUTION: 5,
  WATCH: 55,
} as const;

/** Time to respawn before a dead character automatically returns to level 1. */
export const ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS = 300;

/** Labels of stats by key. */
export const ARPG_STAT_NAMES = {
  strength: "힘",
  dexterity: "민첩",
  health: "체력",
  intelligence: "지능",
  willpower: "의지",
  charisma: "매력",
  luck: "행운",
} as const;

/** Placeholder text of an undiscovered brood or class. */
export const HIDDEN_ITEM_DESCRIPTION = "???";

/** Id of a random brood or class. */
export const ARPG_RANDOM_OPTION_ID = "RANDOM";

const INVALID_PATTERNS = [SPECIAL_WORD_REGEX, KOREAN_CONSONANT_VOWEL_REGEX, EMOJI_REGEX];

export const checkInvalidName = (name: string): boolean =>
  name.length < 2 || name.length > 12 || INVALID_PATTERNS.some((pattern) => pattern.test(name));
