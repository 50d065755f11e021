import { ENV } from "@/platform/env";
import { isFirstPartyImageUrl } from "@/services/links/imageUrls";
import type { PartyProfile } from "./records";

export const DEFAULT_PARTY_PROFILE_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/partychat/default_profile.webp`;

const draw = (file: string) => `${ENV.IMAGE_URL}/tavio/graphics/partychat/${file}.webp`;

/** A party's drawing that has a copy for each theme. */
export const getPartyPicture = (name: string, isDark: boolean) =>
  draw(`${name}_${isDark ? "dark" : "light"}`);

export const FIRST_GUIDE_IMAGE_URL = draw("guide_phase1");

/** What a member chose as their picture. The others load it: from our own host only. */
export const getMemberPicture = (address?: string) =>
  isFirstPartyImageUrl(address) ? address : DEFAULT_PARTY_PROFILE_IMAGE_URL;

/** A form's texts as a profile: what was left empty is absent. */
export const createPartyProfile = ({
  nickname,
  profileImageUrl,
  description,
  information,
}: PartyProfile): PartyProfile => ({
  nickname,
  profileImageUrl,
  ...(description && { description }),
  ...(information && { information }),
});
