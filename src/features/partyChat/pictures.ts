import { ENV } from "@/platform/env";

const draw = (file: string) => `${ENV.IMAGE_URL}/tavio/graphics/partychat/${file}.webp`;

/** A party's drawing that has a copy for each theme. */
export const getPartyPicture = (name: string, isDark: boolean) =>
  draw(`${name}_${isDark ? "dark" : "light"}`);

export const FIRST_GUIDE_IMAGE_URL = draw("guide_phase1");
