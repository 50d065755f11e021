import { createRandom } from "../../../covers/random";
import type { GameCard, GameTurn } from "../GameCard";
import { createTurnLog } from "./createTurnLog";
import { respawn, returnByDeath } from "./death";
import { continueAfterChange, rollInterventionCheck, runTurn } from "./runTurn";

type Step = {
  /** Text of an intervention; the turn is watched without it. */
  intervention?: string;
  /** Results of the checks; random by default. */
  dice?: number[];
  /** The player's choice after a failed intervention or a death. */
  choice?: "change" | "respawn" | "return";
};

const MINUTE_MS = 60_000;

/** Plays turns for the seed, one a minute until `end`. */
export async function playTurns(card: GameCard, steps: Step[], end = Date.now()) {
  const { between } = createRandom(`${card._id} ${card.turns.length}`);
  for (const [index, { intervention, dice = [], choice }] of steps.entries()) {
    const at = new Date(end - (steps.length - index) * MINUTE_MS).toISOString();
    const left = [...dice];
    const roll = () => left.shift() ?? 2 + Math.floor(between(0, 10)) + Math.floor(between(0, 10));
    const turn: GameTurn = {
      _id: `${card._id}-turn-${card.turns.length + 1}`,
      type: intervention ? "intervene" : "watch",
      interventionContent: intervention,
      status: "end",
      payments: [],
    };
    card.turns.push(turn);
    const turnLog = createTurnLog({ card, turnId: turn._id, now: () => at });
    await runTurn(turnLog, turn, roll, rollInterventionCheck(turn, roll));
    if (choice === "change") await continueAfterChange(turnLog, turn, roll);
    if (card.death) card.death.at = Date.parse(at);
    if (card.death && choice === "respawn") await respawn(turnLog);
    if (card.death && choice === "return") returnByDeath(turnLog);
  }
}
