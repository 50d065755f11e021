/*
 * Keeps image jobs in memory and simulates their drawing. Taking an order charges the wallet,
 * stores a running job and returns it at once; a timer later fills in the pictures, sets the final
 * status and refunds the failed ones. The stored job object is changed in place, so whoever looks
 * it up afterwards sees the result. The word filter is asked before the simulated failure rate,
 * and only its refusals carry a reason.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type {
  GeneratedImage,
  ImageGenerationOptions,
  ImageGenerationResult,
} from "@/features/imageGeneration/records";
import { DEFAULT_COSTS } from "@/lib/prices";
import { HttpError } from "../../core/HttpError";
import { hasRefusedWord } from "../../core/input";
import { spreadEvenly } from "../../core/spreadEvenly";
import { createPastJobs, getImagePath } from "../../seed/imageGenerations";
import type { World } from "../../world";

/** Words that the simulated filter always rejects, and words that it sometimes rejects. */
const ALWAYS_REFUSED = ["나체", "알몸", "누드", "야한", "노출"];
/**
 * These count only at odd indexes: in a job of four, pictures 1 and 3 are refused while 0 and 2
 * pass.
 */
const SOMETIMES_REFUSED = ["피투성이", "잔인", "키스"];

const hasAny = (text: string, words: string[]) => words.some((word) => text.includes(word));

/** Whether the filter rejects the picture with this index. */
const isRefused = (prompt: string, index: number) =>
  hasRefusedWord(prompt) ||
  hasAny(prompt, ALWAYS_REFUSED) ||
  (index % 2 === 1 && hasAny(prompt, SOMETIMES_REFUSED));

/**
 * The owner's id is needed for access checks and is removed before a job is sent out.
 */
export type ImageJob = ImageGenerationResult & { userId: string };

/** Generated pictures, latest job first. */
export function createImageJobs() {
  // Lookups hand out the stored objects, not copies, so a like or deletion made on a result lasts.
  const jobs: ImageJob[] = createPastJobs();
  return {
    of: (userId: string) => jobs.filter((job) => job.userId === userId),
    find: (id: string) => jobs.find(({ generationId }) => generationId === id),
    add: (job: ImageJob) => void jobs.unshift(job),
    /** Adds an older job, for scenarios. */
    addSeeded: (job: ImageJob) => void jobs.push(job),
  };
}

const DRAWING_MS = 14_000;

const getTitle = (count: number) => `이미지 생성 ${count}장`;

/** Starts paid jobs. Failed pictures are refunded. */
export function createJobStarter(world: World) {
  const jobs = world.part(createImageJobs);
  // Shared by all jobs of this starter, and asked only about pictures that the filter let through.
  const willFail = spreadEvenly(() => world.operator.state.answers.failedPictures);

  function finish(job: ImageJob) {
    job.images = Array.from({ length: job.imageCount }, (_, index): GeneratedImage => {
      const image = { imageId: randomUUID(), isLiked: false };
      if (isRefused(job.prompt, index))
        return { ...image, imageUrl: "", status: "failed", failureReason: "nsfwError" };
      if (willFail()) return { ...image, imageUrl: "", status: "failed" };
      return { ...image, imageUrl: getImagePath(job.generationId, index), status: "completed" };
    });
    // One completed picture is enough: one success out of two gives "completed", none gives
    // "failed".
    job.status = job.images.some(({ status }) => status === "completed") ? "completed" : "failed";
    job.updatedAt = new Date().toISOString();
  }

  return function take(userId: string, order: ImageGenerationOptions): ImageJob {
    const total = order.imageCount * DEFAULT_COSTS.imageGenerationCost;
    // Payment comes before the job exists, so an order that can't be paid leaves nothing behind.
    const paid = world.wallets.spend(userId, total, getTitle(order.imageCount));
    if (!paid) throw new HttpError(402, "페빗가 부족해요", { userMessage: "페빗가 부족해요" });
    const createdAt = new Date().toISOString();
    const job: ImageJob = {
      ...order,
      userId,
      generationId: randomUUID(),
      status: "running",
      isLiked: false,
      images: [],
      createdAt,
      updatedAt: createdAt,
    };
    jobs.add(job);
    // The timer doesn't keep the process alive. Status and refund change in the same callback, so
    // no request can see a finished job that still awaits its refund.
    void wait(DRAWING_MS / world.operator.state.answers.speed, undefined, { ref: false }).then(() => {
      finish(job);
      const failed = job.images.filter(({ status }) => status === "failed").length;
      const refund = failed * DEFAULT_COSTS.imageGenerationCost;
      // The title counts the pictures that remain paid: two ordered and one failed gives a title
      // for one.
      if (failed) world.wallets.giveBack(userId, paid, refund, getTitle(order.imageCount - failed));
    });
    return job;
  };
}
