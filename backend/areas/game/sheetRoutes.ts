/*
 * Serves the parts of a character's sheet and the two ways to change it before the adventure
 * starts: redistributing stats and rerolling. The card holds only names of items, skills and
 * traits, and the list functions join them with the seed tables; a name that is not in its table
 * is left out. Both changes keep one order: find the card, refuse it if a turn has been played,
 * take the payment, and only then touch the card.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { ARPGItem, ARPGSkill, ARPGStat, ARPGTrait } from "@/features/arpg/records/game";
import { ARPG_PEBBIT_COST, ARPG_STAT_NAMES } from "@/lib/arpg";
import type { Area } from "../../core/createService";
import { HttpError, refuse } from "../../core/HttpError";
import { items } from "../../seed/game/items";
import { skills } from "../../seed/game/skills";
import { blessings, penalties } from "../../seed/game/traits";
import { findCard, type GameCard, getMaxHp, getMaxMp, getStatus, getTurnCount, STATS } from "./cards";
import { rerollCard, rollStats } from "./createCard";

const REROLL_MS = 1800;

const listStats = ({ hero }: GameCard): ARPGStat[] =>
  STATS.map((stat) => ({ name: ARPG_STAT_NAMES[stat], point: hero.stats[stat] }));

/** Groups equal items. */
const listItems = ({ hero }: GameCard): ARPGItem[] =>
  [...new Set(hero.items)].flatMap((name) => {
    // A name without a seed entry yields an empty list, which flatMap drops.
    const item = items.find((other) => other.name === name);
    if (!item) return [];
    const { type, description, grade } = item;
    const quantity = hero.items.filter((other) => other === name).length;
    // Spreading false adds nothing, so a quantity appears on consumables alone. Two equal
    // consumables become one entry with quantity 2, while two equal items of another type become
    // one entry without a count.
    return [{ name, type, description, grade, ...(type === "consumable" && { quantity }) }];
  });

/**
 * Keeps the order of the seed table, not the order in which the skills were learned.
 */
const listSkills = (card: GameCard): ARPGSkill[] =>
  skills
    .filter(({ name }) => card.skills.includes(name))
    .map(({ name, description, grade, cost }) => ({ name, description, grade, cost: { type: cost } }));

/**
 * Flattened once at load. The point belongs to a level in the seed and is copied onto each trait
 * of that level.
 */
const TRAITS = [
  { type: "penalty", levels: penalties },
  { type: "blessing", levels: blessings },
].flatMap(({ type, levels }) =>
  Object.values(levels).flatMap(({ point, traits }) =>
    traits.map(({ name, description }): ARPGTrait => ({ name, type, point, description })),
  ),
);

function refuseAfterFirstTurn(card: GameCard) {
  // Failed turns are not counted, so a character whose only turn broke off can still be changed.
  if (getTurnCount(card) > 0) throw refuse("이미 모험을 시작한 캐릭터예요", 409);
}

export const sheetRoutes: Area = ({ world, services: { tavio, gen } }) => {
  const card = "/games/:gameId/character-cards/:cardId";
  const pay = (userId: string, price: number, title: string) => {
    // A price of 0 skips the wallet, so a free change works with an empty balance and leaves no
    // spending behind.
    if (price > 0 && !world.wallets.spend(userId, price, title))
      throw new HttpError(402, "Too few pebbits", { userMessage: "페빗가 부족해요" });
  };

  tavio.get(`${card}/status`, (request) => getStatus(findCard(world, request)));
  tavio.get(`${card}/stats`, (request) => ({ stats: listStats(findCard(world, request)) }));
  tavio.get(`${card}/items`, (request) => ({ items: listItems(findCard(world, request)) }));
  tavio.get(`${card}/skills`, (request) => ({ skills: listSkills(findCard(world, request)) }));
  tavio.get(`${card}/traits`, (request) => {
    const { hero } = findCard(world, request);
    return { traits: TRAITS.filter(({ name }) => hero.traits.includes(name)) };
  });

  tavio.patch(`${card}/stats/redistribute`, (request) => {
    const found = findCard(world, request);
    refuseAfterFirstTurn(found);
    // Read before the count goes up below; from the second time on, the price applies.
    const isFree = found.redistributeStatsCount === 0;
    const price = isFree ? 0 : ARPG_PEBBIT_COST.STAT_RANDOM_REDISTRIBUTION;
    pay(request.user.id, price, "별무리 연대기 · 능력치 재분배");
    const sum = STATS.reduce((total, stat) => total + found.hero.stats[stat], 0);
    // The present total is handed over to be spread anew, and the random id makes the result
    // differ each time.
    found.hero.stats = rollStats(randomUUID(), sum);
    found.redistributeStatsCount += 1;
    // Both maxima depend on stats that have just moved, so they are computed after the new stats
    // are in place.
    Object.assign(found, { hp: getMaxHp(found), mp: getMaxMp(found) });
    return { stats: listStats(found) };
  });
  gen.patch(`${card}/reroll`, async (request) => {
    const found = findCard(world, request);
    refuseAfterFirstTurn(found);
    pay(request.user.id, ARPG_PEBBIT_COST.CHARCTER_REROLL, "별무리 연대기 · 캐릭터 리롤");
    // The card changes before the wait, so a request that arrives meanwhile already sees the new
    // character.
    rerollCard(world, found);
    await wait(REROLL_MS / world.operator.state.answers.speed);
  });
};
