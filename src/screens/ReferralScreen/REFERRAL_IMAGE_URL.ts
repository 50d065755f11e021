/*
 * Builds the referral image addresses by putting a name between a common path on the configured
 * image host and the .webp ending.
 */
import { ENV } from "@/platform/env";

const referral = (name: string) => `${ENV.IMAGE_URL}/tavio/graphics/referral/${name}.webp`;

export const REFERRAL_IMAGE_URL = {
  BANNER: referral("banner"),
  CODE: referral("code"),
  EXPIRED: referral("expired"),
  IDENTITY: referral("identity"),
  REWARD: referral("reward"),
} as const;
