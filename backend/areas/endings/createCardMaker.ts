/*
 * Takes orders for custom ending cards, charges for them and finishes each job after a delay. An
 * order stores a job under its request id and marks the epilogue with that id, which blocks
 * another order until the job ends. On success the epilogue gets the new card as its primary one;
 * on failure the payment or the free card goes back.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";
import { DEFAULT_COSTS } from "@/lib/prices";
import { refuse } from "../../core/HttpError";
import { spreadEvenly } from "../../core/spreadEvenly";
import type { World } from "../../world";
import { addCard, type CardJob, createEpilogues, type StoredEpilogue } from "./epilogues";

const DRAWING_MS = 12_000;
const FREE_CARDS = 1;

/** Generates custom ending cards. Failed ones are refunded. */
export function createCardMaker(world: World) {
  const { jobs } = world.part(createEpilogues);
  const willFail = spreadEvenly(() => world.operator.state.answers.failedPictures);
  /** Free cards used, by user id. */
  const freeCards = new Map<string, number>([["user-jiu", FREE_CARDS]]);

  // A user who isn't in the map has 1 - 0 = 1 free card left and pays 0. Once it is used, the
  // remainder is 0 and the default cost applies.
  function getCost(userId: string): Partial<CustomEndingCardCostInfo> {
    const remaining = FREE_CARDS - (freeCards.get(userId) ?? 0);
    return remaining > 0
      ? { currentPrice: 0, remainingDiscountCount: remaining, tooltipContent: "첫 카드는 무료예요" }
      : { currentPrice: DEFAULT_COSTS.customEndingCardGenerationCost };
  }

  function finish(job: CardJob, epilogue: StoredEpilogue, fails: boolean) {
    // The mark goes in both cases, so a new card can be ordered after a failure too.
    delete epilogue.requestId;
    job.status = fails ? "FAILED" : "COMPLETED";
    if (!fails) job.imageUrl = addCard(epilogue).endingImageUrl;
  }

  return {
    getCost,
    order(epilogue: StoredEpilogue) {
      const { userId } = epilogue;
      // Nothing is awaited between this check and the new mark on the epilogue, so of two
      // simultaneous orders the second gets the 409 and isn't charged.
      if (epilogue.requestId) throw refuse("이미 카드를 만들고 있어요", 409);
      const price = getCost(userId).currentPrice ?? 0;
      const paid = world.wallets.spend(userId, price, "나만의 엔딩 카드");
      if (!paid) throw refuse("페빗가 부족해요", 402);
      // The free card counts as used from the order on, so a second order for another epilogue is
      // charged while this one is still being drawn.
      if (price === 0) freeCards.set(userId, (freeCards.get(userId) ?? 0) + 1);

      const job: CardJob = { requestId: randomUUID(), epilogueId: epilogue._id, status: "RUNNING" };
      jobs.set(job.requestId, job);
      epilogue.requestId = job.requestId;
      const fails = willFail();
      // The timer doesn't keep the process running. At a speed of 20 the 12000 ms shrink to 600.
      void wait(DRAWING_MS / world.operator.state.answers.speed, undefined, { ref: false }).then(() => {
        finish(job, epilogue, fails);
        if (!fails) return;
        world.wallets.giveBack(userId, paid);
        if (price === 0) freeCards.set(userId, (freeCards.get(userId) ?? 1) - 1);
      });
      return job;
    },
    /** Also starts the seeded job that has none in memory. */
    getJob(epilogue: StoredEpilogue, requestId: string): CardJob | undefined {
      const existing = jobs.get(requestId);
      // A request id that belongs to another epilogue counts as unknown.
      if (existing) return existing.epilogueId === epilogue._id ? existing : undefined;
      if (epilogue.requestId !== requestId) return undefined;
      const job: CardJob = { requestId, epilogueId: epilogue._id, status: "RUNNING" };
      jobs.set(requestId, job);
      // Nothing was paid here, so this job always completes and needs no refund.
      void wait(DRAWING_MS / world.operator.state.answers.speed, undefined, { ref: false }).then(() =>
        finish(job, epilogue, false),
      );
      return job;
    },
  };
}
