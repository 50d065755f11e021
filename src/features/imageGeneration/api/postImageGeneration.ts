import type { ImageGenerationOptions, ImageGenerationType } from "@/features/imageGeneration/records";
import { placeOrder } from "@/services/http/placeOrder";

const url = "/image-generations";

export const getImageOrderPlace = (type: ImageGenerationType) => `${url} ${type}`;

export const postImageGeneration = (data: ImageGenerationOptions, writeKey?: string) =>
  placeOrder<{ generationId: string }>({
    service: "TavioGen",
    url,
    data,
    place: getImageOrderPlace(data.type),
    hasWords: true,
    writeKey,
  });
