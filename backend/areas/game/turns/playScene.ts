import { game } from "../../../seed/game/game";
import { getCheck, getOutcome } from "../../../seed/game/rules";
import { applyChange } from "./applyChange";
import type { Stage } from "./createStage";
import { checkDeath } from "./death";

export const WRITING_MS = { action: 1100, judge: 700, situation: 900 };

const join = (...texts: (string | undefined)[]) => texts.filter(Boolean).join("\n\n");

/** What the hero does, how it goes, what it changes, and the scene that stands next. */
export async function playScene(stage: Stage, roll: () => number, wish?: string) {
  const { card } = stage;
  const { hero, misheardWish } = card;
  card.misheardWish = undefined;
  const action = join(misheardWish && game.act(hero, misheardWish, false), game.act(hero, wish));
  await stage.write("characterAction", { type: "characterAction", text: action }, WRITING_MS.action);

  const check = getCheck(hero, wish);
  await stage.write("judge", { type: "judge", ...check }, WRITING_MS.judge);
  const dice = roll();
  const isWon = dice >= check.requiredDice;
  stage.tell("judgeResult", { type: "judgeResult", dice, result: isWon ? "success" : "fail" });

  const outcome = getOutcome(dice, check.requiredDice);
  const { text, change, peril } = game.end(hero, outcome);
  await stage.write("situation", { type: "situation", text }, WRITING_MS.situation);
  applyChange(stage, change, isWon);
  if (peril && !(await checkDeath(stage, roll, peril))) return;
  await stage.write("situation", { type: "situation", text: game.next(hero) }, WRITING_MS.situation);
}
