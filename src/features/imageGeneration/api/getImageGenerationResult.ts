/*
 * Fetches a generation by its id from the Tavio instance, typed as the whole result, not just its
 * status.
 */
import type { ImageGenerationResult } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getImageGenerationResult = ({ generationId }: { generationId: string }) =>
  ApiInstance.Tavio.get<ImageGenerationResult>(apiPath`/image-generations/${generationId}`);
