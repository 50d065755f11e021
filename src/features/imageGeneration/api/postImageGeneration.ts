import type { ImageGenerationOptions, ImageGenerationType } from "@/features/imageGeneration/records";
import { forgetReturned } from "@/services/http/orders";
import { placeOrder } from "@/services/http/placeOrder";

const url = "/image-generations";

export const getImageOrderPlace = (type: ImageGenerationType) => `${url} ${type}`;

export function postImageGeneration(data: ImageGenerationOptions, writeKey?: string) {
  const place = getImageOrderPlace(data.type);
  // Who names a key has come back for that one alone.
  const insteadOf = writeKey ? undefined : forgetReturned((order) => order.place === place);
  return placeOrder<{ generationId: string }>({
    ...{ service: "TavioGen", url, data, place, writeKey, insteadOf },
    hasWords: true,
  });
}
