import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";

/** Whether covers may move. */
export const useGifImage = (): boolean => useVariant(UNLEASH_TOGGLE_KEY.USE_GIF).feature_enabled ?? false;
