import type { ImageGenerationOptions, ImageGenerationType } from "@/features/imageGeneration/records";
import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";

type Draft = Partial<ImageGenerationOptions>;

const getKey = (type: ImageGenerationType) => `image-draft-${type}`;

/**
 * What somebody has written and not got pictures for yet, with all they chose for it: it is there again when they
 * come back.
 */
export const imageDraft = {
  get: (type: ImageGenerationType) => jsonParseSafely<Draft>(userStorage.getString(getKey(type))),
  set: (type: ImageGenerationType, draft: Draft) =>
    userStorage.set(getKey(type), draft.prompt?.trim() ? JSON.stringify(draft) : ""),
};
