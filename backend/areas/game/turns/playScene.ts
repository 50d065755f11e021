import { game } from "../../../seed/game/game";
import { getCheck, getOutcome, getScene, type Hero } from "../../../seed/game/rules";
import { applyChange } from "./applyChange";
import type { TurnLog } from "./createTurnLog";
import { runDeathCheck } from "./death";
import { getLongReadingTime, getReadingTime, PACE } from "./pace";

const join = (...texts: (string | undefined)[]) => texts.filter(Boolean).join("\n\n");

/** Every fourth turn, dangerous scenes are harder, which makes death checks more frequent. */
function getHarderCheck(hero: Hero, intervention?: string) {
  const check = getCheck(hero, intervention);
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
  card.failedIntervention = undefined;
  const action = join(
    failedIntervention && game.act(hero, failedIntervention, false),
    game.act(hero, intervention),
  );
  await turnLog.write("characterAction", { type: "characterAction", text: action }, PACE.action);
  await turnLog.pause(getReadingTime(action));

  const check = getHarderCheck(hero, intervention);
  await turnLog.write("judge", { type: "judge", ...check }, PACE.check);
  await turnLog.pause(PACE.suspense);
  const dice = roll();
  const isSuccess = dice >= check.requiredDice;
  turnLog.add("judgeResult", { type: "judgeResult", dice, result: isSuccess ? "success" : "fail" });

  const outcome = getOutcome(dice, check.requiredDice);
  const { text, change, deathCause } = game.end(hero, outcome);
  await turnLog.write("situation", { type: "situation", text }, PACE.dice);
  await turnLog.pause(getLongReadingTime(text));
  applyChange(turnLog, change, isSuccess);
  if (deathCause && !(await runDeathCheck(turnLog, roll, deathCause))) return;
  await turnLog.write("situation", { type: "situation", text: game.next(hero) }, PACE.situation);
}
