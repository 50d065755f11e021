/*
 * Sends the impression and click events of a recommended card through one shared payload, so both
 * carry the same fields.
 */
import { Analytics } from "@/services/analytics/Analytics";

type Card = { impId: string; index: number; characterId?: string; characterName?: string };

/**
 * An absent or empty id or name leaves its key out instead of sending it as undefined.
 */
const log = (event: string, { impId, index, characterId, characterName }: Card) =>
  Analytics.logEvent(event, {
    btn_type: "chat",
    feature_name: "onboarding",
    imp_id: impId,
    index,
    is_for_funnel: true,
    service_detail: "onboarding",
    ...(characterId && { character_id: characterId }),
    ...(characterName && { character_name: characterName }),
  });

export const OnboardingCharacterRecommendationAnalytics = {
  logImpOnboardingCtaButton: (card: Card) => log("imp_onboarding_cta_btn", card),
  logClickOnboardingCtaButton: (card: Card) => log("click_onboarding_cta_btn", card),
};
