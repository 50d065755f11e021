/*
 * Gives each showing of a focused card an id and logs its impression once, either after a second
 * in focus or on an earlier press. The effect starts the timer and keeps the current impression in
 * a ref; ensureImpression reads that ref, so timer and press share one id and one flag.
 */
import { useEffect, useRef } from "react";
import type { Story } from "@/features/content/records";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";

type Card = { impId: string; index: number; characterId?: string; characterName?: string };

const logCta = (event: string, { impId, index, characterId, characterName }: Card) =>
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
  logImpOnboardingCtaButton: (card: Card) => logCta("imp_onboarding_cta_btn", card),
  logClickOnboardingCtaButton: (card: Card) => logCta("click_onboarding_cta_btn", card),
};

type Impression = { characterId: string; impId: string; impressed: boolean; index: number };

const SEEN_AFTER_MS = 1000;

const log = (story: Story, at: number, impId: string) =>
  OnboardingCharacterRecommendationAnalytics.logImpOnboardingCtaButton({
    impId,
    index: at + 1,
    characterId: story._id,
    characterName: story.name,
  });

/** Logs an impression after a card was visible for a second or when it is pressed. */
export function useCardImpressions(stories: Story[], index: number) {
  // Refs, because a press must see the current values and changing them needs no render.
  const latest = useRef<Impression>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const story = stories[index];
  useEffect(() => {
    if (!story?._id) return;
    const impression = { characterId: story._id, impId: uuid(), impressed: false, index };
    latest.current = impression;
    timer.current = setTimeout(() => {
      log(story, index, impression.impId);
      impression.impressed = true;
    }, SEEN_AFTER_MS);
    // Moving on within the second cancels the impression. Returning to the card starts a new one
    // with a new id.
    return () => clearTimeout(timer.current);
  }, [story, index]);

  /** Returns the impression's id for the event of the press. */
  return function ensureImpression(at: number): string {
    const pressed = stories[at];
    // With no story there is nothing to log, but the click still gets an id.
    if (!pressed?._id) return uuid();
    const impression = latest.current;
    // The pressed card is not the one being timed, so it is logged at once under its own id. The
    // story's id is compared as well, since a changed list can put another story at the same
    // position.
    if (impression?.index !== at || impression.characterId !== pressed._id) {
      const impId = uuid();
      log(pressed, at, impId);
      return impId;
    }
    // For a press after 400 ms the timer is stopped and the impression logged now; otherwise it
    // would be logged again at 1000 ms.
    if (!impression.impressed) {
      clearTimeout(timer.current);
      log(pressed, at, impression.impId);
      impression.impressed = true;
    }
    return impression.impId;
  };
}
