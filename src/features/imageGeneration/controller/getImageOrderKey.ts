import type { ImageGenerationType } from "@/features/imageGeneration/records";
import { createLastingKey } from "@/services/storage/createLastingKey";

/** Pressed again after a lost answer, the same order isn't paid twice. */
export const getImageOrderKey = (type: ImageGenerationType) => createLastingKey(`image-order-${type}`);
