import type { EndingRarity } from "@/features/collectedEndings/records";
import { ENDING_EFFECT_URL } from "@/services/links/images";

/** The effect that comes before an ending's card. */
export const getLottieUrl = (rarity?: EndingRarity | null) =>
  rarity === "SSR" ? ENDING_EFFECT_URL.SSR : ENDING_EFFECT_URL.COMMON;
