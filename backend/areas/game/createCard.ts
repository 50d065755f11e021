import { randomUUID } from "node:crypto";
import { createRandom } from "../../covers/random";
import { classes } from "../../seed/game/classes";
import { game } from "../../seed/game/game";
import { items } from "../../seed/game/items";
import type { Hero } from "../../seed/game/rules";
import { skills } from "../../seed/game/skills";
import type { Stat } from "../../seed/game/types";
import { addHistory } from "./addHistory";
import type { GameCard } from "./GameCard";
import { getMaxHp, getMaxMp, STATS } from "./status";

export type CardChoices = {
  userId: string;
  gameId: string;
  name: string;
  brood: string;
  job: string;
  concept?: string;
  traits: string[];
  stats: Record<Stat, number>;
  /** Random by default. Determines the first items and scenes. */
  id?: string;
  createdAt?: string;
};

/** Random stats with a given sum. */
export function rollStats(seed: string, sum = 70): Record<Stat, number> {
  const random = createRandom(seed);
  const stats = Object.fromEntries(STATS.map((stat) => [stat, 5])) as Record<Stat, number>;
  for (let left = sum - 5 * STATS.length; left > 0; left--) stats[random.pick(STATS)] += 1;
  return stats;
}

export function getFirstItems(seed: string): string[] {
  const random = createRandom(seed);
  const firstItems = (type: string) => items.filter((item) => item.first && item.type === type);
  return ["weapon", "armor", "consumable"].map((type) => random.pick(firstItems(type)).name);
}
export function getFirstSkills(job: string): string[] {
  const group = classes.find(({ options }) => options.some(({ id }) => id === job))?.type;
  return skills.filter(({ of }) => of === group).map(({ name }) => name);
}

export function createCard({
  userId,
  gameId,
  id = randomUUID(),
  createdAt = new Date().toISOString(),
  ...choices
}: CardChoices): GameCard {
  const hero: Hero = {
    id,
    ...choices,
    items: getFirstItems(id),
    turn: 0,
    chapter: 0,
    place: 0,
    scene: "",
    usedTexts: [],
  };
  const card: GameCard = {
    _id: id,
    userId,
    gameId,
    hero,
    skills: getFirstSkills(choices.job),
    level: 1,
    exp: 0,
    hp: getMaxHp({ hero, level: 1 }),
    mp: getMaxMp({ hero, level: 1 }),
    bond: 0,
    updatedTypes: [],
    redistributeStatsCount: 0,
    returnByDeathCount: 0,
    turns: [],
    histories: [],
    createdAt,
  };
  addHistory(card, { type: "firstSituation", text: game.open(hero) }, { at: createdAt });
  return card;
}
