/*
 * Serves picture generation and the user's library of results. An order is validated, paid and
 * started, and the reply holds only its id; the app then asks for the status until the job has
 * ended and reads the pictures from the library routes. All routes work on one store of jobs, and
 * those for a single job or picture go through the same owner checks. Deleted pictures stay in
 * their job with a date, so each listing has to leave them out.
 */
import { setTimeout as wait } from "node:timers/promises";
import type {
  ImageGenerationOptions,
  ImageGenerationResult,
  ImageGenerationSummary,
  ImageRatio,
  MyGeneratedImage,
} from "@/features/imageGeneration/records";
import type { Area } from "../../core/createService";
import { badRequest, notFound, refuse } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { isHostedPicture } from "../uploads/pictureUrls";
import { drawGeneration } from "./drawGeneration";
import { createImageJobs, createJobStarter, type ImageJob } from "./imageJobs";
import { imageStyles, isStyle } from "./imageStyles";
import { improvePrompt } from "./improvePrompt";

const RATIOS: ImageRatio[] = ["2:3", "1:1", "4:3", "3:4", "16:9", "9:16"];
const MAX_IMAGES = 4;
const MAX_LENGTH = 1000;

/** Validates a request for pictures. */
function readOrder(body: Partial<ImageGenerationOptions>): ImageGenerationOptions {
  // A missing count becomes 0, which the range check then refuses.
  const { type, imageCount = 0, ratio } = body;
  if (type !== "generate" && type !== "variation") throw badRequest("No such type");
  if (!Number.isInteger(imageCount) || imageCount < 1 || imageCount > MAX_IMAGES)
    throw refuse("이미지는 한 번에 4장까지 만들 수 있어요");
  if (!ratio || !RATIOS.includes(ratio)) throw badRequest("No such ratio");
  // Other types are turned into text and blanks are cut off, so "  " is refused as empty.
  const prompt = String(body.prompt ?? "").trim();
  if (!prompt) throw refuse("만들고 싶은 이미지를 설명해 주세요");
  if (prompt.length > MAX_LENGTH) throw refuse("설명은 1,000자까지 쓸 수 있어요");
  // Built from checked values only, because the job later takes over all fields of the order.
  const order = { type, imageCount, ratio, prompt };
  if (type === "variation") {
    // Only hosted pictures are fetched.
    if (!isHostedPicture(body.originImageUrl)) throw refuse("변형할 이미지를 다시 골라 주세요");
    // A style sent along with a variation is dropped here.
    return { ...order, originImageUrl: body.originImageUrl };
  }
  return {
    ...order,
    imageStyleId: isStyle(body.imageStyleId) ? body.imageStyleId : imageStyles[0]?.styleId,
  };
}

/**
 * Simulated thinking time in milliseconds at speed 1; a speed of 4 shortens it to 300.
 */
const THINKING_MS = 1200;

/**
 * Leaves out the owner's id. The copy is shallow, so its pictures are still the stored ones.
 */
const present = ({ userId: _, ...job }: ImageJob): ImageGenerationResult => job;

const summarize = (job: ImageJob): ImageGenerationSummary => {
  const { generationId, status, imageCount, isLiked, createdAt, updatedAt, images } = job;
  // Deleting the first picture moves the thumbnail to the next completed one; with none left it
  // becomes an empty string.
  const first = images.find((image) => !image.deletedAt && image.status === "completed");
  return {
    generationId,
    status,
    imageCount,
    isLiked,
    createdAt,
    updatedAt,
    thumbnailImageUrl: first?.imageUrl ?? "",
  };
};

/** Pagination by page number, from 1. */
function cutPage<Item>(items: Item[], query: { page?: string; limit?: string }): Item[] {
  // Missing, zero or unreadable limits become 20, 500 becomes 100 and -5 becomes 1.
  const limit = Math.min(100, Math.max(1, Number(query.limit) || 20));
  // Page 3 with a limit of 20 starts at item 40. A page past the end gives an empty list.
  const start = (Math.max(1, Number(query.page) || 1) - 1) * limit;
  return items.slice(start, start + limit);
}

/** Picture generation and the library of generated pictures. */
export const imageGenerationRoutes: Area = ({ world, pictures, services: { tavio, gen } }) => {
  // Has to be the same part that the job starter asks for, or started jobs couldn't be found here.
  const jobs = world.part(createImageJobs);
  const take = createJobStarter(world);
  // Gets the lookup so that it can find a job by the id in a picture's path.
  const draw = drawGeneration(pictures, jobs.find);
  pictures.add("generations", draw);

  const findJob = (user: Account, { id }: { id: string }) => {
    const job = jobs.find(id);
    // Covers an unknown id and a job of someone else with the same answer, so the reply doesn't
    // reveal which ids exist.
    if (job?.userId !== user.id) throw notFound("generation");
    return job;
  };
  const findImage = (user: Account, params: { id: string; imageId: string }) => {
    const image = findJob(user, params).images.find(({ imageId }) => imageId === params.imageId);
    // A deleted picture counts as missing, so deleting it again or liking it gives "not found".
    if (!image || image.deletedAt) throw notFound("image");
    return image;
  };
  /** Jobs without pictures aren't listed. */
  const isShown = ({ images, status }: ImageJob) =>
    status !== "completed" || images.some((image) => image.status === "completed" && !image.deletedAt);

  gen.post("/image-generations", ({ user, body }) => {
    // Reading comes first: an invalid order throws before anything is charged. Only the first
    // picture is drawn ahead, and an error there is ignored so that it can't affect the reply.
    const job = take(user.id, readOrder(body));
    // Create the pictures before the app requests them.
    void draw(`${job.generationId}/0`).catch(() => {});
    return { generationId: job.generationId };
  });

  gen.post("/image-generations/prompt/optimize", async ({ body }) => {
    await wait(THINKING_MS / world.operator.state.answers.speed);
    // Anything but a string becomes undefined, which yields a complete suggested description.
    return { prompt: improvePrompt(typeof body.prompt === "string" ? body.prompt.trim() : undefined) };
  });

  gen.get("/image-generations/:id/status", ({ user, params }) => ({ status: findJob(user, params).status }));

  tavio.get("/image-generations/styles", () => ({ imageStyles }));

  tavio.get("/image-generations", ({ user, query }) => {
    // This looks at the like of the job itself, which the route for liking a picture doesn't
    // change. Filtering comes before the pages are cut, so hidden jobs leave no gaps.
    const own = jobs.of(user.id).filter((job) => isShown(job) && (query.isLiked !== "true" || job.isLiked));
    return { generations: cutPage(own.map(summarize), query) };
  });

  tavio.get("/image-generations/images", ({ user, query }) => {
    // Pages count pictures here, not jobs. Running jobs add nothing because their list is still
    // empty.
    const images = jobs.of(user.id).flatMap(({ generationId, images }) =>
      images
        .filter(({ status, deletedAt }) => status === "completed" && !deletedAt)
        .filter(({ isLiked }) => query.isLiked !== "true" || isLiked)
        .map(({ imageId, imageUrl }): MyGeneratedImage => ({ _id: imageId, generationId, imageUrl })),
    );
    return { images: cutPage(images, query) };
  });

  tavio.get("/image-generations/:id", ({ user, params }) => present(findJob(user, params)));

  tavio.patch("/image-generations/:id/images/:imageId/like", ({ user, params, body }) => {
    // Checked before the lookup, so a malformed body is reported even for an unknown picture.
    if (typeof body.isLiked !== "boolean") throw badRequest("isLiked is missing");
    // Sets the given value and doesn't toggle it, so a repeated request does no harm.
    findImage(user, params).isLiked = body.isLiked;
  });

  tavio.delete("/image-generations/:id/images/:imageId", ({ user, params }) => {
    // The entry stays in place, so the other pictures keep their indexes. Removing the like as
    // well keeps the stored state consistent. Once its last completed picture is deleted, a
    // completed job leaves the list but can still be read by id.
    Object.assign(findImage(user, params), { deletedAt: new Date().toISOString(), isLiked: false });
  });
};
