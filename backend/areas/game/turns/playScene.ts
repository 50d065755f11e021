import { game } from "../../../seed/game/game";
import { getCheck, getOutcome, getScene, type Hero } from "../../../seed/game/rules";
import { applyChange } from "./applyChange";
import type { Stage } from "./createStage";
import { checkDeath } from "./death";
import { getLongReadingTime, getReadingTime, PACE } from "./pace";

const join = (...texts: (string | undefined)[]) => texts.filter(Boolean).join("\n\n");

/** Now and then a dangerous scene is more so: whoever plays a while learns what a death check is. */
function getHarderCheck(hero: Hero, wish?: string) {
  const check = getCheck(hero, wish);
  if (hero.turn % 4 !== 3 || !getScene(hero.scene).peril) return check;
  return {
    ...check,
    modifiers: [...check.modifiers, { source: "별이 구름에 가렸다", value: 3 }],
    requiredDice: Math.min(20, check.requiredDice + 3),
  };
}

/** What the hero does, how it goes, what it changes, and the scene that stands next. */
export async function playScene(stage: Stage, roll: () => number, wish?: string) {
  const { card } = stage;
  const { hero, misheardWish } = card;
  card.misheardWish = undefined;
  const action = join(misheardWish && game.act(hero, misheardWish, false), game.act(hero, wish));
  await stage.write("characterAction", { type: "characterAction", text: action }, PACE.action);
  await stage.pause(getReadingTime(action));

  const check = getHarderCheck(hero, wish);
  await stage.write("judge", { type: "judge", ...check }, PACE.check);
  await stage.pause(PACE.suspense);
  const dice = roll();
  const isWon = dice >= check.requiredDice;
  stage.tell("judgeResult", { type: "judgeResult", dice, result: isWon ? "success" : "fail" });

  const outcome = getOutcome(dice, check.requiredDice);
  const { text, change, peril } = game.end(hero, outcome);
  await stage.write("situation", { type: "situation", text }, PACE.dice);
  await stage.pause(getLongReadingTime(text));
  applyChange(stage, change, isWon);
  if (peril && !(await checkDeath(stage, roll, peril))) return;
  await stage.write("situation", { type: "situation", text: game.next(hero) }, PACE.situation);
}
