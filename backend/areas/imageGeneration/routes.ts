import { setTimeout as wait } from "node:timers/promises";
import type {
  ImageGenerationResult,
  ImageGenerationSummary,
  MyGeneratedImage,
} from "@/features/imageGeneration/records";
import type { Area } from "../../core/createService";
import { badRequest, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { createImageJobs, type ImageJob } from "./createImageJobs";
import { createStudio } from "./createStudio";
import { drawGeneration } from "./drawGeneration";
import { imageStyles } from "./imageStyles";
import { improvePrompt } from "./improvePrompt";
import { readOrder } from "./readOrder";

const THINKING_MS = 1200;

const present = ({ userId: _, ...job }: ImageJob): ImageGenerationResult => job;

const summarize = (job: ImageJob): ImageGenerationSummary => {
  const { generationId, status, imageCount, isLiked, createdAt, updatedAt, images } = job;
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

/** Numbered pages, from 1. */
function cutPage<Item>(items: Item[], query: { page?: string; limit?: string }): Item[] {
  const limit = Math.min(100, Math.max(1, Number(query.limit) || 20));
  const start = (Math.max(1, Number(query.page) || 1) - 1) * limit;
  return items.slice(start, start + limit);
}

/** Pictures that people describe or vary, and the library of what they have had made. */
export const imageGenerationRoutes: Area = ({ world, pictures, services: { tavio, gen } }) => {
  const jobs = world.part(createImageJobs);
  const take = createStudio(world);
  const draw = drawGeneration(pictures, jobs.find);
  pictures.add("generations", draw);

  const findJob = (user: Account, { id }: { id: string }) => {
    const job = jobs.find(id);
    if (job?.userId !== user.id) throw notFound("generation");
    return job;
  };
  const findImage = (user: Account, params: { id: string; imageId: string }) => {
    const image = findJob(user, params).images.find(({ imageId }) => imageId === params.imageId);
    if (!image || image.deletedAt) throw notFound("image");
    return image;
  };
  /** A job whose pictures are all deleted is gone from the library. */
  const isShown = ({ images, status }: ImageJob) =>
    status !== "completed" || images.some((image) => image.status === "completed" && !image.deletedAt);

  gen.post("/image-generations", ({ user, body }) => {
    const job = take(user.id, readOrder(body));
    // Painted while the person waits.
    void draw(`${job.generationId}/0`).catch(() => {});
    return { generationId: job.generationId };
  });

  gen.post("/image-generations/prompt/optimize", async ({ body }) => {
    await wait(THINKING_MS / world.operator.state.storyteller.speed);
    return { prompt: improvePrompt(typeof body.prompt === "string" ? body.prompt.trim() : undefined) };
  });

  gen.get("/image-generations/:id/status", ({ user, params }) => ({ status: findJob(user, params).status }));

  tavio.get("/image-generations/styles", () => ({ imageStyles }));

  tavio.get("/image-generations", ({ user, query }) => {
    const own = jobs.of(user.id).filter((job) => isShown(job) && (query.isLiked !== "true" || job.isLiked));
    return { generations: cutPage(own.map(summarize), query) };
  });

  tavio.get("/image-generations/images", ({ user, query }) => {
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
    if (typeof body.isLiked !== "boolean") throw badRequest("isLiked is missing");
    findImage(user, params).isLiked = body.isLiked;
  });

  tavio.delete("/image-generations/:id/images/:imageId", ({ user, params }) => {
    Object.assign(findImage(user, params), { deletedAt: new Date().toISOString(), isLiked: false });
  });
};
