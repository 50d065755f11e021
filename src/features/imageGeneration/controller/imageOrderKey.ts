import type { ImageGenerationType } from "@/features/imageGeneration/records";
import { uuid } from "@/lib/uuid";
import { userStorage } from "@/services/storage/userStorage";

const getName = (type: ImageGenerationType) => `image-order-${type}`;

/** Pressed again after a lost answer, even by way of a reload, the same order isn't paid twice. */
export const imageOrderKey = {
  get(type: ImageGenerationType): string {
    const known = userStorage.getString(getName(type));
    if (known) return known;
    const key = uuid();
    userStorage.set(getName(type), key);
    return key;
  },
  /** The order has been answered: the next one is another, in the same words too. */
  renew: (type: ImageGenerationType) => userStorage.set(getName(type), ""),
};
