import { createRandom } from "../../../covers/random";
import { game } from "../../../seed/game/game";
import type { Peril } from "../../../seed/game/types";
import { fillBag, getFirstSkills } from "../createCard";
import { getMaxHp, getMaxMp, STATS } from "../status";
import type { Stage } from "./createStage";
import { getReadingTime, PACE } from "./pace";

const BASE = 12;

function getDeathCheck({ card }: Stage) {
  const { stats, status } = card.hero;
  const health = -Math.floor(stats.health / 5);
  const luck = -Math.floor(stats.luck / 10);
  const modifiers = [
    ...(status ? [{ source: status[0], value: status[1] }] : []),
    ...(card.hp < getMaxHp(card) * 0.3 ? [{ source: "얼마 안 남은 숨", value: 2 }] : []),
  ];
  const sum = modifiers.reduce((total, { value }) => total + value, BASE + health + luck);
  return { difficultyDice: BASE, health, luck, modifiers, requiredDice: Math.max(2, sum) };
}

/** False when the hero has died: nothing more is told until the player has chosen. */
async function throwForLife(stage: Stage, dice: () => number): Promise<boolean> {
  const { card, turnId } = stage;
  const check = getDeathCheck(stage);
  await stage.write("judgeDeath", { type: "judgeDeath", ...check }, PACE.check);
  await stage.pause(PACE.suspense);
  const total = dice();
  const isSaved = total >= check.requiredDice;
  if (!isSaved) {
    card.hp = 0;
    card.death = { turnId, at: Date.now() };
  }
  const result = isSaved ? "success" : "fail";
  stage.tell("judgeDeathResult", { type: "judgeDeathResult", dice: total, result });
  return isSaved;
}

export async function checkDeath(stage: Stage, roll: () => number, peril: Peril): Promise<boolean> {
  const { hero } = stage.card;
  const end = game.nearDeath(hero, peril);
  await stage.write("situation", { type: "situation", text: end }, PACE.situation);
  await stage.pause(getReadingTime(end));
  if (!(await throwForLife(stage, roll))) return false;
  const text = game.save(hero, peril);
  await stage.write("situation", { type: "situation", text }, PACE.dice);
  await stage.pause(getReadingTime(text));
  return true;
}

/** The player lets go of the hero. */
export async function giveUp(stage: Stage) {
  stage.card.hero.epitaph = "별이 먼저 눈을 감음.";
  await throwForLife(stage, () => 0);
}

export async function respawn(stage: Stage) {
  const { card } = stage;
  card.death = undefined;
  card.hp = Math.ceil(getMaxHp(card) / 2);
  stage.tell("respawnUpdate", { type: "respawn" });
  stage.refreshStatus();
  const text = [game.respawn(card.hero), game.next(card.hero)].filter(Boolean).join("\n\n");
  await stage.write("situation", { type: "situation", text }, 0);
}

/** Back to the beginning: what was learned and carried is gone, and one stat has grown. */
export function returnByDeath(stage: Stage) {
  const { card } = stage;
  const { hero } = card;
  const statType = createRandom(`${hero.id} ${hero.turn} return`).pick(STATS);
  hero.stats[statType] += 1;
  card.death = undefined;
  card.misheardWish = undefined;
  card.returnByDeathCount += 1;
  const text = game.returnByDeath(hero);
  hero.turn += 1;
  Object.assign(hero, { items: fillBag(`${hero.id} ${card.returnByDeathCount}`) });
  Object.assign(card, { level: 1, exp: 0, bond: 0, skills: getFirstSkills(hero.job) });
  Object.assign(card, { hp: getMaxHp(card), mp: getMaxMp(card) });
  stage.tell("returnByDeathUpdate", { type: "returnByDeathUpdate", statType, stat: hero.stats[statType] });
  stage.refreshStatus();
  stage.tell("returnByDeathComplete", { type: "returnByDeathComplete", text });
}
