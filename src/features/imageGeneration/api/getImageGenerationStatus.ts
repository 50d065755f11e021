/*
 * Asks the TavioGen instance for a generation's status, typed as that one field of the full
 * result.
 */
import type { ImageGenerationResult } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const getImageGenerationStatus = ({ generationId }: { generationId: string }) =>
  ApiInstance.TavioGen.get<Pick<ImageGenerationResult, "status">>(
    apiPath`/image-generations/${generationId}/status`,
  );
