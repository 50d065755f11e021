/*
 * Plays the main part of a turn: the hero acts, a check is rolled, the outcome is told and the
 * card changes accordingly. `game` supplies the texts and the outcome's change, which
 * `applyChange` turns into card fields and log entries. If the outcome carries a death cause, a
 * death check follows and can end the turn before the next scene is told. The steps share the card
 * and its hero, so their order decides which values later steps see.
 */
import { createRandom } from "../../../covers/random";
import { broods } from "../../../seed/game/broods";
import { classes } from "../../../seed/game/classes";
import { game } from "../../../seed/game/game";
import { getCheck, getOutcome, getScene, type Hero } from "../../../seed/game/rules";
import { skills } from "../../../seed/game/skills";
import type { Change, Stat } from "../../../seed/game/types";
import { bonds } from "../../../seed/game/world";
import { type GameCard, getMaxHp, getMaxMp, getRequiredExp, STATS } from "../cards";
import { DELAYS_MS, getLongReadingTime, getReadingTime, type TurnLog } from "./createTurnLog";
import { runDeathCheck } from "./death";

/**
 * Regained in every scene, whether the check succeeded or not, before the scene's own gain or loss
 * is limited.
 */
const REST = { hp: 4, mp: 3 };
const REWARDS = ["bond", "stat", "skill"] as const;

/**
 * Stat raised by a level-up: the brood's strong stat on odd turns, the job's on even ones, and
 * luck if no option matches.
 */
const getStrength = ({ hero }: GameCard): Stat =>
  [...classes, ...broods]
    .flatMap(({ options }) => options)
    .find(({ id }) => id === (hero.turn % 2 ? hero.brood : hero.job))?.strong ?? "luck";

/** Adds a relationship, stat or skill reward to a success, alternating by turn. */
function addReward(card: GameCard, change: Change): Change {
  const { hero } = card;
  // Turn 6 gives a bond, turn 7 a stat, turn 8 a skill. The scene's change is spread last below,
  // so its own value replaces the reward instead of adding to it.
  const reward = REWARDS[hero.turn % REWARDS.length];
  if (reward === "bond") return { bond: 1, ...change };
  if (reward === "stat") return { stat: createRandom(`${hero.id} ${hero.turn}`).pick(STATS), ...change };
  // Skills with an `of` are left out. Once the card has all the others, `unknown` is undefined and
  // there is no reward.
  const unknown = skills.find(({ name, of }) => !of && !card.skills.includes(name));
  return { skill: unknown?.name, ...change };
}

function changeStat(card: GameCard, stat: Stat) {
  // Copies, because the stats object is changed in place and both log values would otherwise be
  // the same.
  const beforeStat = { ...card.hero.stats };
  card.hero.stats[stat] += 1;
  return { beforeStat, afterStat: { ...card.hero.stats } };
}

/** Applies a scene's result to the card and logs each change. */
function applyChange(turnLog: TurnLog, sceneChange: Change, isSuccess: boolean) {
  const { card } = turnLog;
  const { hero } = card;
  const change = isSuccess ? addReward(card, sceneChange) : sceneChange;
  const mark = (type: GameCard["updatedTypes"][number]) => {
    if (!card.updatedTypes.includes(type)) card.updatedTypes.push(type);
  };

  // Replaced every time, so a status lasts until the next result. The new one already counts in a
  // death check of this turn.
  hero.status = change.status;
  if (change.item) {
    hero.items.push(change.item);
    mark("item");
    turnLog.add("itemUpdate", { type: "itemUpdate" });
  }
  if (change.skill && !card.skills.includes(change.skill)) {
    card.skills.push(change.skill);
    mark("skill");
    turnLog.add("skillUpdate", { type: "skillUpdate" });
  }
  if (change.stat) {
    mark("stat");
    turnLog.add("statUpdate", { type: "statUpdate", ...changeStat(card, change.stat) });
  }
  // Kept within the indexes of `bonds`; at either end nothing changes and no entry is logged.
  const bond = Math.min(bonds.length - 1, Math.max(0, card.bond + (change.bond ?? 0)));
  if (bond !== card.bond) {
    card.bond = bond;
    mark("relationship");
    turnLog.add("relationshipUpdate", { type: "relationshipUpdate", relationship: bonds[bond] });
  }

  if (isSuccess) turnLog.add("encounterEndedUpdate", { type: "encounterEndedUpdate", exp: change.exp });
  card.exp += change.exp;
  // One gain can bring several levels. If 100 and then 150 were required, 270 exp would give two
  // levels and leave 20.
  while (card.exp >= getRequiredExp(card.level)) {
    card.exp -= getRequiredExp(card.level);
    card.level += 1;
    card.hp = getMaxHp(card);
    turnLog.add("levelUpdate", { type: "levelUpdate", ...changeStat(card, getStrength(card)) });
  }
  // Never below 1, because only a failed death check takes the hp to 0. With 5 hp and a change of
  // -12, 5 + 4 - 12 = -3 becomes 1.
  card.hp = Math.min(getMaxHp(card), Math.max(1, card.hp + REST.hp + (change.hp ?? 0)));
  card.mp = Math.min(getMaxMp(card), Math.max(0, card.mp + REST.mp + (change.mp ?? 0)));
  turnLog.sendStatusUpdate();
}

const join = (...texts: (string | undefined)[]) => texts.filter(Boolean).join("\n\n");

/** Every fourth turn, dangerous scenes are harder, which makes death checks more frequent. */
function getHarderCheck(hero: Hero, intervention?: string) {
  const check = getCheck(hero, intervention);
  // Applies on turns 3, 7, 11 and so on. The limit of 20 turns 18 + 3 into 20, so a roll of 20
  // still succeeds.
  if (hero.turn % 4 !== 3 || !getScene(hero.scene).deathCause) return check;
  return {
    ...check,
    modifiers: [...check.modifiers, { source: "별이 구름에 가렸다", value: 3 }],
    requiredDice: Math.min(20, check.requiredDice + 3),
  };
}

/** Logs the action, its check and result, and the next scene. */
export async function playScene(turnLog: TurnLog, roll: () => number, intervention?: string) {
  const { card } = turnLog;
  const { hero, failedIntervention } = card;
  // Cleared after being read above, so a failed intervention the player did not pay for is told
  // once, ahead of the new action.
  card.failedIntervention = undefined;
  const action = join(
    failedIntervention && game.act(hero, failedIntervention, false),
    game.act(hero, intervention),
  );
  await turnLog.write("characterAction", { type: "characterAction", text: action }, DELAYS_MS.action);
  await turnLog.pause(getReadingTime(action));

  const check = getHarderCheck(hero, intervention);
  await turnLog.write("judge", { type: "judge", ...check }, DELAYS_MS.check);
  await turnLog.pause(DELAYS_MS.suspense);
  const dice = roll();
  const isSuccess = dice >= check.requiredDice;
  turnLog.add("judgeResult", { type: "judgeResult", dice, result: isSuccess ? "success" : "fail" });

  const outcome = getOutcome(dice, check.requiredDice);
  const { text, change, deathCause } = game.end(hero, outcome);
  await turnLog.write("situation", { type: "situation", text }, DELAYS_MS.dice);
  await turnLog.pause(getLongReadingTime(text));
  // Has to precede the death check, which reads the new hp and status for its modifiers.
  applyChange(turnLog, change, isSuccess);
  // After a death no scene follows, so the result of the death check remains the last entry.
  if (deathCause && !(await runDeathCheck(turnLog, roll, deathCause))) return;
  await turnLog.write("situation", { type: "situation", text: game.next(hero) }, DELAYS_MS.situation);
}
