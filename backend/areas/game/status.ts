/*
 * Holds the formulas for a character's limits and progress, computed from the card on demand so
 * that they follow each change of stats or level.
 */
import type { Stat } from "../../seed/game/types";
import type { GameCard } from "./GameCard";

export const STATS: Stat[] = [
  "strength",
  "dexterity",
  "health",
  "intelligence",
  "willpower",
  "charisma",
  "luck",
];

/**
 * Health 10 at level 1 gives 40 + 50 + 5 = 95.
 */
export const getMaxHp = ({ hero, level }: Pick<GameCard, "hero" | "level">) =>
  40 + hero.stats.health * 5 + level * 5;
export const getMaxMp = ({ hero, level }: Pick<GameCard, "hero" | "level">) =>
  20 + hero.stats.willpower * 3 + level * 2;
/**
 * Counted from the start of the level, not in total: 90 at level 1, 120 at level 2.
 */
export const getRequiredExp = (level: number) => 60 + 30 * level;

export const getStatus = (card: GameCard) => ({
  hp: card.hp,
  maxHp: getMaxHp(card),
  mp: card.mp,
  maxMp: getMaxMp(card),
  exp: card.exp,
  requiredExp: getRequiredExp(card.level),
  currentLevel: card.level,
  nextLevel: card.level + 1,
});

/** Without failed turns. */
export const getTurnCount = ({ turns }: Pick<GameCard, "turns">) =>
  turns.filter(({ status }) => status !== "error").length;
