import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { getFingerprint } from "@/lib/getFingerprint";
import { ApiInstance } from "@/services/http/ApiInstance";
import { sendOnce } from "@/services/http/sendOnce";

/** Tells whether it has only finished an order of an earlier visit. Several may wait side by side. */
export const postImageGeneration = (options: ImageGenerationOptions) =>
  sendOnce(
    { to: `image generation ${getFingerprint(JSON.stringify(options))}` },
    (writeKey) =>
      ApiInstance.TavioGen.post<{ generationId: string }>("/image-generations", options, {
        headers: { "Idempotency-Key": writeKey },
      }),
    () => true,
  );
