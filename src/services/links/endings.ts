import { ENV } from "@/platform/env";

const lottie = (file: string) => `${ENV.IMAGE_URL}/tavio/lottie/${file}.json`;

export const ENDING_EFFECT_URL = {
  SSR: lottie("endingcard_effect_ssr"),
  COMMON: lottie("endingcard_effect_common"),
} as const;
export const ENDING_REGENERATE_LOTTIE_URL = lottie("ending_regenerate");

/** Covers the back of a card whose epilogue is private. */
export const PRIVATE_EPILOGUE_IMAGE_URL = `${ENV.IMAGE_URL}/endings/private_cover.webp`;
