/** In pebbits. */
export const ARPG_PEBBIT_COST = {
  CHARACTER_CREATE: 50,
  CHARCTER_REROLL: 50,
  INTERVENE: 110,
  RESPAWN: 1000,
  /** The first of a card is free. */
  STAT_RANDOM_REDISTRIBUTION: 5,
  WATCH: 55,
} as const;

/** How long a character stays dead before returning to level 1 unasked. */
export const ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS = 300;

/** Checks and changes name a stat by its key, a card's list of stats by its label. */
export const ARPG_STAT_NAMES = {
  strength: "힘",
  dexterity: "민첩",
  health: "체력",
  intelligence: "지능",
  willpower: "의지",
  charisma: "매력",
  luck: "행운",
} as const;

/** Stands in place of the text of a brood or class that nobody has uncovered. */
export const HIDDEN_ITEM_DESCRIPTION = "???";

/** The id of a brood or class that is left to chance. */
export const ARPG_RANDOM_OPTION_ID = "RANDOM";
