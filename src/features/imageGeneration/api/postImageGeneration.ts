import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

export const postImageGeneration = (data: ImageGenerationOptions) =>
  requestOnce<{ generationId: string }>(ApiInstance.TavioGen, { url: "/image-generations", data });
