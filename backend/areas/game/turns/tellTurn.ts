import { weigh } from "../../../seed/game/rules";
import type { GameTurn } from "../GameCard";
import { getTurnCount } from "../status";
import type { Stage } from "./createStage";
import { giveUp } from "./death";
import { PACE } from "./pace";
import { playScene } from "./playScene";

const GIVING_UP = "/gg";

/** Whether the hero will hear the player is thrown before anything is told. */
export function throwForWhisper({ interventionContent: wish }: GameTurn, roll: () => number) {
  if (!wish || wish === GIVING_UP) return undefined;
  const { difficulty, requiredDice } = weigh(wish);
  const dice = roll();
  return { difficulty, requiredDice, dice, isHeard: dice >= requiredDice };
}

export type Whisper = ReturnType<typeof throwForWhisper>;

/** One turn from its mark in the log to the next scene, or as far as a failed whisper or a death lets it come. */
export async function tellTurn(stage: Stage, turn: GameTurn, roll: () => number, whisper?: Whisper) {
  const { card } = stage;
  const { type, interventionContent } = turn;
  stage.tell("startTurn", { type, turnCount: getTurnCount(card) });
  if (interventionContent === GIVING_UP) return giveUp(stage);
  if (whisper) {
    const { difficulty, requiredDice, dice, isHeard } = whisper;
    await stage.write(
      "judgeIntervene",
      { type: "judgeIntervene", difficulty, requiredDice, interventionContent },
      PACE.check,
    );
    await stage.pause(PACE.suspense);
    const result = isHeard ? "success" : "fail";
    stage.tell("judgeInterveneResult", { type: "judgeInterveneResult", dice, requiredDice, result });
    if (!isHeard) {
      // Anything told now would take away the offer to turn the result.
      card.misheardWish = interventionContent;
      return;
    }
    await stage.pause(PACE.dice - PACE.action);
  }
  await playScene(stage, roll, interventionContent);
}

/** The player paid: the hero has heard after all, and the turn goes on. */
export async function turnResult(stage: Stage, turn: GameTurn, roll: () => number) {
  const last = stage.card.histories.at(-1);
  if (last) stage.change("changeJudgeComplete", last, { isChanged: true, result: "success" });
  stage.card.misheardWish = undefined;
  await playScene(stage, roll, turn.interventionContent);
}
