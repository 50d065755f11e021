/*
 * Carries out what players do in a game: play a turn, change a failed result, respawn or return.
 * Each action validates the card's state, charges the wallet where there is a price and replies
 * with an acknowledgement, while longer stories continue in the background and are sent to the
 * card's room. run owns the life of a story: it locks the card, ends or refunds the turn, and
 * unlocks the card again. A dead character has to respawn or return before the next turn.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as sleep } from "node:timers/promises";
import type { Namespace } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import { ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS, ARPG_PEBBIT_COST } from "@/lib/arpg";
import { isCrisis } from "../../../answers/sensitiveMessages";
import { sendToRoom } from "../../../core/sendToRoom";
import type { World } from "../../../world";
import { failure, success } from "../../chats/requests";
import type { GameCard, GameTurn } from "../cards";
import { createTurnLog, DELAYS_MS, type TurnLog } from "./createTurnLog";
import { respawn, returnByDeath } from "./death";
import { continueAfterChange, rollInterventionCheck, runTurn } from "./runTurn";

/**
 * Only the type is taken from the turn; the text is untyped client input that play narrows down.
 */
type TurnRequest = Pick<GameTurn, "type"> & { text?: unknown };

const MAX_INTERVENTION_LENGTH = 100;
const RESPAWN_TOLERANCE_MS = 20_000;
/** Longer than in the app, which shows the offer after its animations. */
const CHANGE_RESULT_LIMIT_MS = 60_000;
const CRISIS_TEXT =
  "이야기는 여기서 잠깐 멈출게요. 지금 혼자예요? 가까운 사람 한 명에게 와 달라고 해 주세요. 자살예방 상담전화 109는 밤에도 사람이 받아요. 말이 안 나와도 끊지 않아요.";

/**
 * Two ten-sided dice: 2 at the least, 20 at the most, and middle values more often than the
 * extremes.
 */
const roll = () => 2 + Math.floor(Math.random() * 10) + Math.floor(Math.random() * 10);
/**
 * Measured from the time of death, with the tolerance added so that a reply sent just before the
 * limit is still accepted.
 */
const hasRespawnExpired = (card: GameCard) =>
  Date.now() - (card.death?.at ?? 0) >= ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS * 1000 + RESPAWN_TOLERANCE_MS;

/** Handles the players' actions with their dice and prices; one at a time for each card. */
export function createTurnActions(namespace: Namespace, world: World) {
  const { operator, wallets } = world;
  // Compared by object identity, so all callers have to pass the same object for one card.
  const playing = new Set<GameCard>();

  const rollNextDice = () => {
    // Takes the first of the operator's prepared dice and stores the rest, so each is used once;
    // random dice follow when none are left.
    const [next, ...nextDice] = operator.state.game.nextDice;
    if (next === undefined) return roll();
    operator.set({ game: { nextDice } });
    return next;
  };
  const openTurnLog = (card: GameCard, turnId: string) =>
    createTurnLog({
      card,
      turnId,
      // The card's id is the room, so every connection that joined it receives the events.
      emit: (event, message) => sendToRoom(namespace, card._id, event, message),
      wait: (milliseconds) => sleep(milliseconds / operator.state.answers.speed),
    });

  const refund = (card: GameCard, turn: GameTurn) => {
    // Covers the price of the turn and that of a changed result. The list is then cleared, so the
    // same payment cannot be returned twice.
    for (const payment of turn.payments) wallets.giveBack(card.userId, payment);
    turn.payments = [];
    turn.status = "error";
  };

  /** Runs a turn in the background, independent of the player's connection. */
  async function run(card: GameCard, turn: GameTurn, tell: (turnLog: TurnLog) => Promise<void>) {
    const turnLog = openTurnLog(card, turn._id);
    // Runs synchronously when run is called, so there is no gap in which a second request could
    // start another turn.
    playing.add(card);
    try {
      if (operator.takeGenerationFault({ isHalfway: true })) {
        // The log shows an entry that starts and then fails, and the player gets the money back.
        await turnLog.fail("characterAction", { type: "characterAction" }, DELAYS_MS.action);
        refund(card, turn);
      } else {
        await tell(turnLog);
        turn.status = "end";
      }
    } catch (error) {
      // Nothing awaits run, so the error is logged and refunded here instead of being thrown
      // further.
      console.error(error);
      refund(card, turn);
    } finally {
      // In finally, so that a failed story cannot leave the card locked.
      playing.delete(card);
      turnLog.end();
    }
  }

  const refuse = (card: GameCard): SocketAck | undefined =>
    playing.has(card) ? failure(409, "아직 이야기가 이어지고 있어요") : undefined;

  /** Continues an open turn of the same type without charging again. */
  function openTurn(card: GameCard, { type }: TurnRequest, intervention?: string): GameTurn | SocketAck {
    const unfinished = card.turns.find(({ status }) => status === "open");
    // A new text always opens a new turn. Without one, an open turn of the same type goes on with
    // what it already holds.
    if (unfinished && !intervention && unfinished.type === type) return unfinished;
    if (type === "intervene" && !intervention) return failure(400, "개입할 내용을 적어 주세요");
    // A fault at this point comes before the payment and leaves an unfinished turn as it was.
    const fault = operator.takeGenerationFault();
    if (fault) return failure(fault.statusCode, fault.message, fault.errorDetail);
    const isWatching = type === "watch";
    const price = isWatching ? ARPG_PEBBIT_COST.WATCH : ARPG_PEBBIT_COST.INTERVENE;
    const payment = wallets.spend(
      card.userId,
      price,
      `별무리 연대기 · ${isWatching ? "지켜보기" : "개입하기"}`,
    );
    if (!payment) return failure(402, "페빗가 부족해요");
    // Follows the successful payment, so a player who cannot pay keeps the unfinished turn.
    if (unfinished) refund(card, unfinished);
    const turn: GameTurn = {
      _id: randomUUID(),
      type,
      interventionContent: intervention,
      status: "open",
      payments: [payment],
    };
    card.turns.push(turn);
    return turn;
  }

  return {
    isPlaying: (card: GameCard) => playing.has(card),

    play(card: GameCard, request: TurnRequest): SocketAck {
      const refusal = refuse(card);
      if (refusal) return refusal;
      if (card.death) return failure(409, "먼저 부활과 회귀 가운데 하나를 골라 주세요");
      const { text } = request;
      // A text of spaces is treated like a missing one; otherwise the text is passed on as
      // written, outer spaces included.
      const intervention = typeof text === "string" && text.trim() ? text : undefined;
      if (intervention && intervention.length > MAX_INTERVENTION_LENGTH)
        return failure(422, `${MAX_INTERVENTION_LENGTH}자 이하로 적어 주세요`);
      // Comes before openTurn, so a message that signals a crisis costs nothing and adds no turn.
      // The reply still goes to the log and the room under an id of its own.
      if (intervention && isCrisis(intervention)) {
        const turnLog = openTurnLog(card, randomUUID());
        turnLog.add("situation", { type: "situation", text: CRISIS_TEXT });
        turnLog.end();
        return success();
      }
      const turn = openTurn(card, request, intervention);
      // Refusals are recognised by their `result` key, which a turn must therefore not have.
      if ("result" in turn) return turn;

      // Rolled ahead of the story, since the acknowledgement has to report a failure right away.
      const interventionCheck = rollInterventionCheck(turn, rollNextDice);
      void run(card, turn, (turnLog) => runTurn(turnLog, turn, rollNextDice, interventionCheck));
      // Compared with false, so a turn without a check is not reported as a failure.
      return success({ isJudgeInterveneFail: interventionCheck?.isSuccess === false });
    },

    changeResult(card: GameCard, historyId: unknown): SocketAck {
      const refusal = refuse(card);
      if (refusal) return refusal;
      const last = card.histories.at(-1);
      const turn = card.turns.at(-1);
      const { type, result, dice, requiredDice } = last?.content ?? {};
      // Only a failed check that is still the newest entry can be changed, and the client has to
      // name exactly that entry.
      const isOffered = last?._id === historyId && type === "judgeInterveneResult" && result === "fail";
      if (!last || !turn || !isOffered || Date.now() - Date.parse(last.updatedAt) > CHANGE_RESULT_LIMIT_MS)
        return failure(410, "판정을 바꿀 수 있는 시간이 지났어요");
      // The price is the gap between the two numbers: 9 rolled where 14 was needed costs 5.
      const price = Number(requiredDice) - Number(dice);
      const payment = wallets.spend(card.userId, price, "별무리 연대기 · 판정 결과 바꾸기");
      if (!payment) return failure(402, "페빗가 부족해요");
      // Kept with the turn's first payment, so a failure in the continued story returns both.
      turn.payments.push(payment);
      void run(card, turn, (turnLog) => continueAfterChange(turnLog, turn, rollNextDice));
      return success({ isJudgeInterveneFail: false });
    },

    respawn(card: GameCard, turnId: unknown): SocketAck {
      // A card that is no longer dead, or has died in another turn since, is refused before any
      // payment.
      if (!card.death || card.death.turnId !== turnId) return failure(409, "이미 선택이 끝났어요");
      if (hasRespawnExpired(card)) return failure(410, "부활할 수 있는 시간이 지났어요");
      if (!wallets.spend(card.userId, ARPG_PEBBIT_COST.RESPAWN, "별무리 연대기 · 부활"))
        return failure(402, "페빗가 부족해요");
      const turnLog = openTurnLog(card, card.death.turnId);
      // The end is sent once respawn has finished, while the acknowledgement goes out without
      // waiting for it.
      void respawn(turnLog).then(turnLog.end);
      return success();
    },

    // Has no price and no deadline, unlike respawn, and is completed before the reply.
    returnByDeath(card: GameCard, turnId: unknown): SocketAck {
      if (!card.death || card.death.turnId !== turnId) return failure(409, "이미 선택이 끝났어요");
      const turnLog = openTurnLog(card, card.death.turnId);
      returnByDeath(turnLog);
      turnLog.end();
      return success();
    },
  };
}
