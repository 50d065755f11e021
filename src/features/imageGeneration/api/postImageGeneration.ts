import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { sendOnce } from "@/services/http/sendOnce";

/** Tells whether it has only finished an earlier order. */
export const postImageGeneration = (options: ImageGenerationOptions) =>
  sendOnce({ to: "image generation", as: JSON.stringify(options) }, (writeKey) =>
    ApiInstance.TavioGen.post<{ generationId: string }>("/image-generations", options, {
      headers: { "Idempotency-Key": writeKey },
    }),
  );
