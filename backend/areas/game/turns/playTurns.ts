import { createRandom } from "../../../covers/random";
import type { GameCard, GameTurn } from "../GameCard";
import { createStage } from "./createStage";
import { respawn, returnByDeath } from "./death";
import { tellTurn, throwForWhisper, turnResult } from "./tellTurn";

type Step = {
  /** Watched when missing. */
  wish?: string;
  /** The totals of its checks; chance throws the others. */
  dice?: number[];
  /** What the player does after a failed whisper or a death. */
  choice?: "turn" | "respawn" | "return";
};

const MINUTE_MS = 60_000;

/** Plays turns of the past, one a minute, up to `end`. */
export async function playTurns(card: GameCard, steps: Step[], end = Date.now()) {
  const { between } = createRandom(`${card._id} ${card.turns.length}`);
  for (const [index, { wish, dice = [], choice }] of steps.entries()) {
    const at = new Date(end - (steps.length - index) * MINUTE_MS).toISOString();
    const left = [...dice];
    const roll = () => left.shift() ?? 2 + Math.floor(between(0, 10)) + Math.floor(between(0, 10));
    const turn: GameTurn = {
      _id: `${card._id}-turn-${card.turns.length + 1}`,
      type: wish ? "intervene" : "watch",
      interventionContent: wish,
      status: "end",
      payments: [],
    };
    card.turns.push(turn);
    const stage = createStage({ card, turnId: turn._id, now: () => at });
    await tellTurn(stage, turn, roll, throwForWhisper(turn, roll));
    if (choice === "turn") await turnResult(stage, turn, roll);
    if (card.death) card.death.at = Date.parse(at);
    if (card.death && choice === "respawn") await respawn(stage);
    if (card.death && choice === "return") returnByDeath(stage);
  }
}
