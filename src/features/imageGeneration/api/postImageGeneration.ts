import type { ImageGenerationOptions } from "@/features/imageGeneration/records";
import { getFingerprint } from "@/lib/getFingerprint";
import { ApiInstance } from "@/services/http/ApiInstance";
import { isNetworkConnectionError } from "@/services/http/errors";
import { sendOnce } from "@/services/http/sendOnce";
import { untilAnswered } from "@/services/query/untilAnswered";

/**
 * While only the answer is missing, the pictures may be made and paid for: the order hasn't failed. Tells whether it
 * has only finished one of an earlier visit. Several orders may wait side by side.
 */
export const postImageGeneration = (options: ImageGenerationOptions) =>
  sendOnce(
    { to: `image generation ${getFingerprint(JSON.stringify(options))}` },
    (writeKey) =>
      ApiInstance.TavioGen.post<{ generationId: string }>("/image-generations", options, {
        headers: { "Idempotency-Key": writeKey },
      }),
    (sendAgain) => untilAnswered(sendAgain, isNetworkConnectionError),
  );
