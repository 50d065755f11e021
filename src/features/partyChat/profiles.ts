import { ENV } from "@/platform/env";
import { isFirstPartyImageUrl } from "@/services/links/imageUrls";
import type { PartyProfile } from "./records";

export const DEFAULT_PARTY_PROFILE_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/partychat/default_profile.webp`;

const getGraphicUrl = (file: string) => `${ENV.IMAGE_URL}/tavio/graphics/partychat/${file}.webp`;

/** An illustration with a light and a dark version. */
export const getPartyPicture = (name: string, isDark: boolean) =>
  getGraphicUrl(`${name}_${isDark ? "dark" : "light"}`);

export const FIRST_GUIDE_IMAGE_URL = getGraphicUrl("guide_phase1");

/** A member's image. Other members load it, so it must be on our own host. */
export const getMemberPicture = (address?: string) =>
  isFirstPartyImageUrl(address) ? address : DEFAULT_PARTY_PROFILE_IMAGE_URL;

/** Leaves out the form's empty optional fields. */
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
