import { ENV } from "@/platform/env";

const draw = (file: string) => `${ENV.IMAGE_URL}/tavio/graphics/partychat/${file}.webp`;

/** A member without a picture of their own. */
export const DEFAULT_PARTY_PROFILE_IMAGE_URL = draw("default_profile");

/** A party's drawing that has a copy for each theme. */
export const getPartyPicture = (name: string, isDark: boolean) =>
  draw(`${name}_${isDark ? "dark" : "light"}`);

export const FIRST_GUIDE_IMAGE_URL = draw("guide_phase1");
