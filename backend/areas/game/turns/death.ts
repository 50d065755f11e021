/*
 * Decides whether a hero in mortal danger lives, and applies what follows a death. The death check
 * and a surrender end in the same roll, which sets `card.death` on failure and logs the result; a
 * surrender merely fixes the dice at 0. Afterwards either of two choices clears `card.death`: a
 * respawn keeps level and skills, while a return starts over but keeps the stats. The texts come
 * from `game`, and the turn log sends everything to the player.
 */
import { createRandom } from "../../../covers/random";
import { game } from "../../../seed/game/game";
import type { DeathCause } from "../../../seed/game/types";
import { getMaxHp, getMaxMp, STATS } from "../cards";
import { getFirstItems, getFirstSkills } from "../createCard";
import { DELAYS_MS, getReadingTime, type TurnLog } from "./createTurnLog";

const BASE_DICE = 12;

function getDeathCheck({ card }: TurnLog) {
  const { stats, status } = card.hero;
  const health = -Math.floor(stats.health / 5);
  const luck = -Math.floor(stats.luck / 10);
  const modifiers = [
    ...(status ? [{ source: status[0], value: status[1] }] : []),
    ...(card.hp < getMaxHp(card) * 0.3 ? [{ source: "얼마 안 남은 숨", value: 2 }] : []),
  ];
  // Stats lower the 12 and modifiers raise it. With health 12, luck 10, no status and hp under 30%
  // it is 12 - 2 - 1 + 2 = 11. The minimum of 2 makes sure that a surrender's 0 fails.
  const sum = modifiers.reduce((total, { value }) => total + value, BASE_DICE + health + luck);
  return { difficultyDice: BASE_DICE, health, luck, modifiers, requiredDice: Math.max(2, sum) };
}

/** Resolves to whether the character survived. */
async function rollDeathCheck(turnLog: TurnLog, dice: () => number): Promise<boolean> {
  const { card, turnId } = turnLog;
  const check = getDeathCheck(turnLog);
  await turnLog.write("judgeDeath", { type: "judgeDeath", ...check }, DELAYS_MS.check);
  await turnLog.pause(DELAYS_MS.suspense);
  const total = dice();
  const isSaved = total >= check.requiredDice;
  if (!isSaved) {
    // Set before the result is logged, so the card is already dead when the player gets that
    // entry.
    card.hp = 0;
    card.death = { turnId, at: Date.now() };
  }
  const result = isSaved ? "success" : "fail";
  turnLog.add("judgeDeathResult", { type: "judgeDeathResult", dice: total, result });
  return isSaved;
}

export async function runDeathCheck(
  turnLog: TurnLog,
  roll: () => number,
  deathCause: DeathCause,
): Promise<boolean> {
  const { hero } = turnLog.card;
  const end = game.startDeathCheck(hero, deathCause);
  await turnLog.write("situation", { type: "situation", text: end }, DELAYS_MS.situation);
  await turnLog.pause(getReadingTime(end));
  if (!(await rollDeathCheck(turnLog, roll))) return false;
  const text = game.save(hero, deathCause);
  // The text is held back until the dice animation of the result is over.
  await turnLog.write("situation", { type: "situation", text }, DELAYS_MS.dice);
  await turnLog.pause(getReadingTime(text));
  return true;
}

export async function surrender(turnLog: TurnLog) {
  turnLog.card.hero.epitaph = "별이 먼저 눈을 감음.";
  await rollDeathCheck(turnLog, () => 0);
}

export async function respawn(turnLog: TurnLog) {
  const { card } = turnLog;
  card.death = undefined;
  card.hp = Math.ceil(getMaxHp(card) / 2);
  turnLog.add("respawnUpdate", { type: "respawn" });
  turnLog.sendStatusUpdate();
  const text = [game.respawn(card.hero), game.next(card.hero)].filter(Boolean).join("\n\n");
  await turnLog.write("situation", { type: "situation", text }, 0);
}

/** Resets the character to level 1 with one more stat point. */
export function returnByDeath(turnLog: TurnLog) {
  const { card } = turnLog;
  const { hero } = card;
  // Seeded with the turn, so this has to come before `hero.turn` goes up.
  const statType = createRandom(`${hero.id} ${hero.turn} return`).pick(STATS);
  hero.stats[statType] += 1;
  card.death = undefined;
  card.failedIntervention = undefined;
  card.returnByDeathCount += 1;
  const text = game.returnByDeath(hero);
  hero.turn += 1;
  Object.assign(hero, { items: getFirstItems(`${hero.id} ${card.returnByDeathCount}`) });
  Object.assign(card, { level: 1, exp: 0, bond: 0, skills: getFirstSkills(hero.job) });
  // A separate step, since the maximums must be computed from the card after its reset to level 1.
  Object.assign(card, { hp: getMaxHp(card), mp: getMaxMp(card) });
  turnLog.add("returnByDeathUpdate", { type: "returnByDeathUpdate", statType, stat: hero.stats[statType] });
  turnLog.sendStatusUpdate();
  turnLog.add("returnByDeathComplete", { type: "returnByDeathComplete", text });
}
