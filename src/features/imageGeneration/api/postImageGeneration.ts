import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** With the same `writeKey` the same pictures are made, and paid, once. */
export const postImageGeneration = (options: ImageGenerationOptions, writeKey: string) =>
  ApiInstance.TavioGen.post<{ generationId: string }>("/image-generations", options, {
    headers: { "Idempotency-Key": writeKey },
  });
