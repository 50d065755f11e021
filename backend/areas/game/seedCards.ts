/*
 * Gives the first user two characters whose past is played with the same turn functions as live
 * requests, so log and sheet agree. playTurns adds a turn to the card, runs it with a log dated in
 * the past, and then carries out the step's choice. Steps have to be awaited one after another,
 * because each turn builds on the card as the one before left it.
 */
import { createRandom } from "../../covers/random";
import type { createCards, GameCard, GameTurn } from "./cards";
import { createCard, rollStats } from "./createCard";
import { createTurnLog } from "./turns/createTurnLog";
import { respawn, returnByDeath } from "./turns/death";
import { continueAfterChange, rollInterventionCheck, runTurn } from "./turns/runTurn";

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
  // The turn count is part of the seed text, so a later call for the same card starts from a
  // different text.
  const { between } = createRandom(`${card._id} ${card.turns.length}`);
  for (const [index, { intervention, dice = [], choice }] of steps.entries()) {
    // With two steps, the first is dated two minutes before the end and the second one minute
    // before it.
    const at = new Date(end - (steps.length - index) * MINUTE_MS).toISOString();
    // A copy, because roll takes values off the front and the script should stay whole.
    const left = [...dice];
    const roll = () => left.shift() ?? 2 + Math.floor(between(0, 10)) + Math.floor(between(0, 10));
    // The id counts the turns before this one is pushed, so the first ends in "-turn-1". The turn
    // is marked as ended from the start and has no payments, since no wallet is involved.
    const turn: GameTurn = {
      _id: `${card._id}-turn-${card.turns.length + 1}`,
      type: intervention ? "intervene" : "watch",
      interventionContent: intervention,
      status: "end",
      payments: [],
    };
    card.turns.push(turn);
    const turnLog = createTurnLog({ card, turnId: turn._id, now: () => at });
    // The check is an argument, so it takes its die before the turn starts; what is left in the
    // script goes to the turn and then to a changed result.
    await runTurn(turnLog, turn, roll, rollInterventionCheck(turn, roll));
    if (choice === "change") await continueAfterChange(turnLog, turn, roll);
    // Moves the death to the turn's own time, in milliseconds, because the respawn limit is
    // measured from it.
    if (card.death) card.death.at = Date.parse(at);
    if (card.death && choice === "respawn") await respawn(turnLog);
    if (card.death && choice === "return") returnByDeath(turnLog);
  }
}

const OWNER = { userId: "user-jiu", gameId: "starlight-chronicle" };
const DAY_MS = 24 * 60 * 60 * 1000;
const daysAgo = (days: number) => Date.now() - days * DAY_MS;

const createHero = (
  card: Pick<GameCard, "_id"> & { name: string; brood: string; job: string },
  days: number,
) =>
  createCard({
    ...OWNER,
    ...card,
    id: card._id,
    traits: [],
    stats: rollStats(card._id),
    createdAt: new Date(daysAgo(days)).toISOString(),
  });

/** Adds two characters of the first user: one with a long log, and a new one. */
export async function seedCards(cards: ReturnType<typeof createCards>) {
  const experienced = createHero(
    { _id: "card-seori", name: "서리", brood: "post-fox", job: "pot-shield" },
    5,
  );
  cards.add(experienced);
  // One inner list is one day, and each object in it is one turn.
  const days: Parameters<typeof playTurns>[1][] = [
    [{ dice: [15] }, { intervention: "할멈에게 손을 흔든다", dice: [14, 16] }],
    [{ intervention: "거위에게 길을 묻는다", dice: [5, 15], choice: "change" }, { dice: [19] }],
    [
      { intervention: "/gg", choice: "respawn" },
      { intervention: "/gg", choice: "return" },
    ],
    [{ dice: [18] }, { dice: [17] }, { dice: [18] }, { dice: [6] }],
  ];
  // The half day puts the four days at 3.5, 2.5, 1.5 and 0.5 days ago: after the character's
  // creation five days ago and not in the future.
  for (const [index, steps] of days.entries())
    await playTurns(experienced, steps, daysAgo(days.length - index - 0.5));

  // Without any turn, this character can still be rerolled and have its stats redistributed.
  cards.add(createHero({ _id: "card-danbi", name: "단비", brood: "raindrop", job: "rehearsal-knight" }, 0));
}
