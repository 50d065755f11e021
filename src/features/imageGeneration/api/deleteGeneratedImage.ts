/*
 * Deletes one image; the path needs both ids, since an image is addressed within its generation.
 */
import type { GeneratedImageAddress } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteGeneratedImage = ({ generationId, imageId }: GeneratedImageAddress) =>
  ApiInstance.Tavio.delete(apiPath`/image-generations/${generationId}/images/${imageId}`);
