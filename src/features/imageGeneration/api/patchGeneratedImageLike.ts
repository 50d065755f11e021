/*
 * Sends the wanted like state of one image rather than a toggle, so repeating it asks for the
 * same.
 */
import type { GeneratedImageAddress } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const patchGeneratedImageLike = ({
  generationId,
  imageId,
  isLiked,
}: GeneratedImageAddress & { isLiked: boolean }) =>
  ApiInstance.Tavio.patch(apiPath`/image-generations/${generationId}/images/${imageId}/like`, { isLiked });
