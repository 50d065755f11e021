import { getInterventionCheck } from "../../../seed/game/rules";
import { type GameTurn, getTurnCount } from "../cards";
import { DELAYS_MS, type TurnLog } from "./createTurnLog";
import { surrender } from "./death";
import { playScene } from "./playScene";

const SURRENDER_COMMAND = "/gg";

/** Rolled before the turn starts, since the request's response contains the result. */
export function rollInterventionCheck({ interventionContent: intervention }: GameTurn, roll: () => number) {
  if (!intervention || intervention === SURRENDER_COMMAND) return undefined;
  const { difficulty, requiredDice } = getInterventionCheck(intervention);
  const dice = roll();
  return { difficulty, requiredDice, dice, isSuccess: dice >= requiredDice };
}

export type InterventionCheck = ReturnType<typeof rollInterventionCheck>;

/** Plays a turn up to the next scene, a failed intervention or a death. */
export async function runTurn(
  turnLog: TurnLog,
  turn: GameTurn,
  roll: () => number,
  interventionCheck?: InterventionCheck,
) {
  const { card } = turnLog;
  const { type, interventionContent } = turn;
  turnLog.add("startTurn", { type, turnCount: getTurnCount(card) });
  if (interventionContent === SURRENDER_COMMAND) return surrender(turnLog);
  if (interventionCheck) {
    const { difficulty, requiredDice, dice, isSuccess } = interventionCheck;
    await turnLog.write(
      "judgeIntervene",
      { type: "judgeIntervene", difficulty, requiredDice, interventionContent },
      DELAYS_MS.check,
    );
    await turnLog.pause(DELAYS_MS.suspense);
    const result = isSuccess ? "success" : "fail";
    turnLog.add("judgeInterveneResult", { type: "judgeInterveneResult", dice, requiredDice, result });
    if (!isSuccess) {
      // Another entry would hide the offer to change the result.
      card.failedIntervention = interventionContent;
      return;
    }
    await turnLog.pause(DELAYS_MS.dice - DELAYS_MS.action);
  }
  await playScene(turnLog, roll, interventionContent);
}

/** Continues the turn after the player paid to change a failed intervention. */
export async function continueAfterChange(turnLog: TurnLog, turn: GameTurn, roll: () => number) {
  const last = turnLog.card.histories.at(-1);
  if (last) turnLog.update("changeJudgeComplete", last, { isChanged: true, result: "success" });
  turnLog.card.failedIntervention = undefined;
  await playScene(turnLog, roll, turn.interventionContent);
}
