/*
 * Follows a job that was running when listed until its result arrives, then swaps in a summary
 * built from that result. Polling comes first, and its final status enables the result query.
 */
import { useGetImageGenerationResult, useImageGenerationPolling } from "@/features/imageGeneration/queries";
import type { ImageGenerationResult, ImageGenerationSummary } from "@/features/imageGeneration/records";

/**
 * Skips images without a URL or with a deletion mark when choosing the thumbnail, and falls back
 * to an empty string.
 */
const toSummary = ({ images, ...job }: ImageGenerationResult): ImageGenerationSummary => ({
  createdAt: job.createdAt,
  generationId: job.generationId,
  imageCount: job.imageCount,
  isLiked: job.isLiked,
  status: job.status,
  updatedAt: job.updatedAt,
  thumbnailImageUrl: images.find(({ imageUrl, deletedAt }) => imageUrl && !deletedAt)?.imageUrl ?? "",
});

/** A job of the library; one that runs turns into its picture in place. */
export function useFinishedImage(initialImage: ImageGenerationSummary, screenName: string) {
  const { generationId } = initialImage;
  const wasRunning = initialImage.status === "running";
  const { status } = useImageGenerationPolling({ generationId, enabled: wasRunning, screenName });
  // Undefined is the state before the first answer, not an end.
  const hasEnded = status !== undefined && status !== "running";
  const { data: result } = useGetImageGenerationResult({ generationId, enabled: wasRunning && hasEnded });
  // Until an ended result is there, the caller keeps the listed summary, so it always has
  // something to draw.
  return wasRunning && result && result.status !== "running" ? toSummary(result) : initialImage;
}
