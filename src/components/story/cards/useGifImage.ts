import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useVariant } from "@/services/flags/useVariant";

/** Whether covers may move. */
export const useGifImage = (): boolean => useVariant(UNLEASH_TOGGLE_KEY.USE_GIF).feature_enabled ?? false;
