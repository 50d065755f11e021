import type { TargetPreference } from "@/features/home/useUserTargetPreferenceStore";
import { ENV } from "@/platform/env";

const getImageUrl = (target: TargetPreference) =>
  `${ENV.IMAGE_URL}/tavio/graphics/onboarding/guest_target_preference_${target}_app.webp`;

export const GUEST_PREFERENCE_CARDS = (["male", "female", "all"] as const).map((target) => ({
  target,
  imageUrl: getImageUrl(target),
}));
