/*
 * Builds a complete starting card from the player's choices and holds the random draws around it:
 * stats, first items, traits and a full reroll. The card's id doubles as the random seed, so the
 * same id leads to the same first items. Traits have to be drawn before stats, because they change
 * the sum that rollStats hands out. rerollCard goes through createCard as well, then copies the
 * parts it wants onto the existing card.
 */
import { randomUUID } from "node:crypto";
import type { ARPGTraitCounts } from "@/features/arpg/records/game";
import { createRandom } from "../../covers/random";
import { classes } from "../../seed/game/classes";
import { game } from "../../seed/game/game";
import { items } from "../../seed/game/items";
import type { Hero } from "../../seed/game/rules";
import { skills } from "../../seed/game/skills";
import { blessings, penalties } from "../../seed/game/traits";
import type { Stat } from "../../seed/game/types";
import type { World } from "../../world";
import { addHistory, type GameCard, getMaxHp, getMaxMp, STATS } from "./cards";
import { createDiscovered, drawOption, findOption, isHidden } from "./options";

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

/**
 * Picks one item per type, in the order weapon, armor, consumable. The seed items need at least
 * one entry marked first for each of these types, since the name of the pick is read directly.
 */
export function getFirstItems(seed: string): string[] {
  const random = createRandom(seed);
  const firstItems = (type: string) => items.filter((item) => item.first && item.type === type);
  return ["weapon", "armor", "consumable"].map((type) => random.pick(firstItems(type)).name);
}
/**
 * Skills belong to the group that contains the job, not to the job itself, so jobs of one group
 * start with the same skills.
 */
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
  // The hero carries the id as well. After a reroll it differs from the card's _id, because the
  // reroll keeps the card but takes over the new hero.
  const hero: Hero = {
    id,
    ...choices,
    items: getFirstItems(id),
    turn: 0,
    chapter: 0,
    completedScenes: 0,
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
  // Dated with createdAt instead of the current time, so a card created with a past date has a
  // matching first entry.
  addHistory(card, { type: "firstSituation", text: game.open(hero) }, { at: createdAt });
  return card;
}

/** Random traits, and the change of the stats' sum that they cause. */
export function drawTraits(seed: string, counts: { blessing: ARPGTraitCounts; penalty: ARPGTraitCounts }) {
  // The suffix gives traits a seed of their own, apart from the plain id that seeds stats and
  // items.
  const random = createRandom(`${seed} traits`);
  const draw = (levels: typeof blessings, { high, medium, low }: ARPGTraitCounts) =>
    [
      { level: levels.high, count: high },
      { level: levels.medium, count: medium },
      { level: levels.low, count: low },
    ].flatMap(({ level, count }) => {
      // A copy, because drawn traits are removed from it to prevent duplicates. Splicing the seed
      // list itself would shrink it for later characters.
      const left = [...level.traits];
      // The count is capped by the number of traits in the level, so a draw from an empty list
      // cannot happen.
      return Array.from({ length: Math.min(count, left.length) }, () => {
        const trait = random.pick(left);
        left.splice(left.indexOf(trait), 1);
        return { name: trait.name, point: level.point };
      });
    });
  const sum = (traits: { point: number }[]) => traits.reduce((total, { point }) => total + point, 0);
  const blessingTraits = draw(blessings, counts.blessing);
  const penaltyTraits = draw(penalties, counts.penalty);
  // Blessings cost stat points and penalties give them back. With 3 points of blessings and 1
  // point of penalties the change is 1 - 3 = -2, so a base sum of 70 becomes 68.
  return {
    traits: [...blessingTraits, ...penaltyTraits].map(({ name }) => name),
    statChange: sum(penaltyTraits) - sum(blessingTraits),
  };
}

/** Marks the card's hidden brood and class as discovered by the player. */
export function discoverHidden(world: World, { userId, hero }: GameCard) {
  // The entries are strings of user, kind and id, which the brood and class lists look up in the
  // same format. Adding one twice has no effect, since it is a set.
  const discovered = world.part(createDiscovered);
  for (const [kind, id] of [["brood", hero.brood] as const, ["class", hero.job] as const]) {
    const option = findOption(kind, id);
    if (option && isHidden(option)) discovered.add(`${userId} ${kind} ${id}`);
  }
}

/** Keeps the name, picture, concept and traits; everything else is new. */
export function rerollCard(world: World, card: GameCard) {
  // The old stats are read only for their total. That total already contains the change caused by
  // the traits, so keeping both the traits and the total stays consistent without drawing traits
  // again.
  const { name, concept, traits, stats } = card.hero;
  const seed = randomUUID();
  const fresh = createCard({
    id: seed,
    userId: card.userId,
    gameId: card.gameId,
    createdAt: card.createdAt,
    name,
    concept,
    traits,
    brood: drawOption("brood").id,
    job: drawOption("class").id,
    stats: rollStats(
      seed,
      STATS.reduce((total, stat) => total + stats[stat], 0),
    ),
  });
  const { hero, skills, hp, mp, histories } = fresh;
  // Changes the card in place, so the stored card and other references to it see the new hero. The
  // copied histories get the card's own id, because the fresh card was built under the seed's id.
  Object.assign(card, {
    ...{ hero, skills, hp, mp },
    histories: histories.map((history) => ({ ...history, characterCardId: card._id })),
  });
  discoverHidden(world, card);
}
