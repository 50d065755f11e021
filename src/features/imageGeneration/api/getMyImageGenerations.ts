/*
 * Fetches one page of generation summaries; axios leaves isLiked out of the URL when it is
 * undefined.
 */
import type { ImageGenerationSummary } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export type ImagePageParams = { page: number; limit: number; isLiked?: boolean };

export const getMyImageGenerations = (params: ImagePageParams) =>
  ApiInstance.Tavio.get<{ generations: ImageGenerationSummary[] }>("/image-generations", { params });
