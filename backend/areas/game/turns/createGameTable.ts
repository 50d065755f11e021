/*
 * Runs turns for the players of a socket namespace. A request is checked, paid for and answered at
 * once, while the story goes on in the background and reaches the card's room through a stage. The
 * set of playing cards is shared by the actions and keeps a second turn or a changed result out
 * until the story ends. Payments are kept on their turn so that a failure can return them. A death
 * blocks further turns until the player respawns or returns.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as sleep } from "node:timers/promises";
import type { Namespace } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import { ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS, ARPG_PEBBIT_COST } from "@/lib/arpg";
import { sendToRoom } from "../../../core/sendToRoom";
import { isCry } from "../../../talk/hearHarm";
import type { World } from "../../../world";
import { failure, success } from "../../chats/acks";
import type { GameCard, GameTurn } from "../GameCard";
import { createStage, type Stage } from "./createStage";
import { respawn, returnByDeath } from "./death";
import { PACE } from "./pace";
import { tellTurn, throwForWhisper, turnResult } from "./tellTurn";

/**
 * The text comes from the client unchecked, hence unknown until play has tested it.
 */
type Asked = Pick<GameTurn, "type"> & { written?: unknown };

const LONGEST_WISH = 100;
const GRACE_MS = 20_000;
/** Phones show the offer to change a result only after their animations. */
const OFFER_LIMIT_MS = 60_000;
const CRISIS =
  "이야기는 여기서 잠깐 멈출게요. 지금 혼자예요? 가까운 사람 한 명에게 와 달라고 해 주세요. 자살예방 상담전화 109는 밤에도 사람이 받아요. 말이 안 나와도 끊지 않아요.";

/**
 * The sum of two dice from 1 to 10, so 2 to 20, with 11 the most likely.
 */
const roll = () => 2 + Math.floor(Math.random() * 10) + Math.floor(Math.random() * 10);
/**
 * A card without a death counts as over, since its time falls back to 0.
 */
const isOver = (card: GameCard) =>
  Date.now() - (card.death?.at ?? 0) >= ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS * 1000 + GRACE_MS;

/** Decides all that players ask for: dice, prices, and when an offer ends. One thing at a time for each card. */
export function createGameTable(namespace: Namespace, world: World) {
  const { operator, wallets } = world;
  // Holds the card objects themselves, so it works as a lock only while a card is represented by
  // one object.
  const playing = new Set<GameCard>();

  const throwDice = () => {
    // Dice set by the operator come first and are used up one by one: from 15 and 5 it returns 15
    // and leaves 5.
    const [next, ...nextDice] = operator.state.game.nextDice;
    if (next === undefined) return roll();
    operator.set({ game: { nextDice } });
    return next;
  };
  const openStage = (card: GameCard, turnId: string) =>
    createStage({
      card,
      turnId,
      emit: (event, message) => sendToRoom(namespace, card._id, event, message),
      // A higher speed shortens the pauses: at 50, one second becomes 20 ms.
      wait: (milliseconds) => sleep(milliseconds / operator.state.storyteller.speed),
    });

  /** Without a story there is nothing to pay. */
  const refund = (card: GameCard, turn: GameTurn) => {
    // May return more than one payment, as a changed result adds its own to the turn. Emptying the
    // list afterwards keeps a second refund from paying twice.
    for (const payment of turn.payments) wallets.giveBack(card.userId, payment);
    turn.payments = [];
    turn.status = "error";
  };

  /** Lets a turn go on unwatched; whoever comes back finds it in the log. */
  async function run(card: GameCard, turn: GameTurn, tell: (stage: Stage) => Promise<void>) {
    const stage = openStage(card, turn._id);
    // Happens before the first await, so the card is already locked when the caller sends its
    // answer.
    playing.add(card);
    try {
      // This fault strikes after the payment, so the story begins, breaks off and is refunded.
      if (operator.takeGenerationFault({ isHalfway: true })) {
        await stage.fail("characterAction", { type: "characterAction" }, PACE.action);
        refund(card, turn);
      } else {
        await tell(stage);
        turn.status = "end";
      }
    } catch (error) {
      // Callers do not wait for run, so an error has to be dealt with here.
      console.error(error);
      refund(card, turn);
    } finally {
      // Reached on success and failure alike; otherwise the card would stay locked and watchers
      // would miss the end of the turn.
      playing.delete(card);
      stage.end();
    }
  }

  const refuse = (card: GameCard): SocketAck | undefined =>
    playing.has(card) ? failure(409, "아직 이야기가 이어지고 있어요") : undefined;

  /** A turn that was begun goes on without a second payment, unless the player wishes for something else. */
  function openTurn(card: GameCard, { type }: Asked, wish?: string): GameTurn | SocketAck {
    const unfinished = card.turns.find(({ status }) => status === "open");
    // Checked before the text is required, so an open intervention can go on with the wish it
    // already has.
    if (unfinished && !wish && unfinished.type === type) return unfinished;
    if (type === "intervene" && !wish) return failure(400, "개입할 내용을 적어 주세요");
    // Asked before the wallet is touched, so this failure needs no refund.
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
    // The old turn is given up only once the new one is paid; with too few pebbits it stays open.
    if (unfinished) refund(card, unfinished);
    const turn: GameTurn = {
      _id: randomUUID(),
      type,
      interventionContent: wish,
      status: "open",
      payments: [payment],
    };
    card.turns.push(turn);
    return turn;
  }

  return {
    isPlaying: (card: GameCard) => playing.has(card),

    play(card: GameCard, asked: Asked): SocketAck {
      const refusal = refuse(card);
      if (refusal) return refusal;
      if (card.death) return failure(409, "먼저 부활과 회귀 가운데 하나를 골라 주세요");
      const { written } = asked;
      // Blank text and anything but a string count as no wish. The text itself is kept untrimmed,
      // and its full length is measured below.
      const wish = typeof written === "string" && written.trim() ? written : undefined;
      if (wish && wish.length > LONGEST_WISH) return failure(422, `${LONGEST_WISH}자 이하로 적어 주세요`);
      // Such a wish is answered with the help text instead of a story. No turn is opened and
      // nothing is charged; the random id just labels the entry.
      if (wish && isCry(wish)) {
        const stage = openStage(card, randomUUID());
        stage.tell("situation", { type: "situation", text: CRISIS });
        stage.end();
        return success();
      }
      const turn = openTurn(card, asked, wish);
      // The key `result` tells a refusal from a turn, so a turn must not get a field of that name.
      if ("result" in turn) return turn;

      // Thrown before the story starts, because the answer below already says whether the
      // intervention failed.
      const whisper = throwForWhisper(turn, throwDice);
      void run(card, turn, (stage) => tellTurn(stage, turn, throwDice, whisper));
      return success({ isJudgeInterveneFail: whisper?.isHeard === false });
    },

    changeResult(card: GameCard, historyId: unknown): SocketAck {
      const refusal = refuse(card);
      if (refusal) return refusal;
      const last = card.histories.at(-1);
      const turn = card.turns.at(-1);
      const { type, result, dice, requiredDice } = last?.content ?? {};
      // The offer holds only while the failed check is the last entry of the log; anything told
      // after it ends the offer.
      const isOffered = last?._id === historyId && type === "judgeInterveneResult" && result === "fail";
      if (!last || !turn || !isOffered || Date.now() - Date.parse(last.updatedAt) > OFFER_LIMIT_MS)
        return failure(410, "판정을 바꿀 수 있는 시간이 지났어요");
      // One pebbit for each missing point: a throw of 11 against 15 costs 4.
      const price = Number(requiredDice) - Number(dice);
      const payment = wallets.spend(card.userId, price, "별무리 연대기 · 판정 결과 바꾸기");
      if (!payment) return failure(402, "페빗가 부족해요");
      // Joins the turn's earlier payments, so if the rest of the story fails, all of them are
      // returned.
      turn.payments.push(payment);
      void run(card, turn, (stage) => turnResult(stage, turn, throwDice));
      return success({ isJudgeInterveneFail: false });
    },

    /** The first choice counts; the second finds nobody dead. */
    respawn(card: GameCard, turnId: unknown): SocketAck {
      // The id must match the turn of this death, so a late answer to an earlier one is refused.
      if (!card.death || card.death.turnId !== turnId) return failure(409, "이미 선택이 끝났어요");
      if (isOver(card)) return failure(410, "부활할 수 있는 시간이 지났어요");
      // Not recorded on a turn, so refund does not cover it.
      if (!wallets.spend(card.userId, ARPG_PEBBIT_COST.RESPAWN, "별무리 연대기 · 부활"))
        return failure(402, "페빗가 부족해요");
      const stage = openStage(card, card.death.turnId);
      void respawn(stage).then(stage.end);
      return success();
    },

    returnByDeath(card: GameCard, turnId: unknown): SocketAck {
      // Free and without a time limit, so a way out remains after the offer to respawn has ended.
      if (!card.death || card.death.turnId !== turnId) return failure(409, "이미 선택이 끝났어요");
      const stage = openStage(card, card.death.turnId);
      returnByDeath(stage);
      stage.end();
      return success();
    },
  };
}

export type GameTable = ReturnType<typeof createGameTable>;
