/*
 * Reports the view of a character's page to two analytics services, at most once per mount,
 * however often the character object changes.
 */
import { useEffect, useRef } from "react";
import type { Character } from "@/features/content/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { ANALYTICS_TOOL, Analytics } from "@/services/analytics/Analytics";

/** Counts a visit of the page, once the character is known. */
export function useCharacterViewed(character?: Character, funnelId?: string) {
  // Lives as long as the mounted component: a caller that shows another character without
  // remounting gets no second event.
  const isLogged = useRef(false);
  useEffect(() => {
    // While the character is missing the flag stays false, so a later run can still log.
    if (!character || isLogged.current) return;
    isLogged.current = true;
    const attributes = {
      character_id: character._id,
      character_name: character.name,
      creator_name: character.creator.nickname,
    };
    AirbridgeController.trackEvent("view_single_character_detail", {}, attributes);
    Analytics.logEvent(
      "view_single_character_detail",
      {
        ...attributes,
        feature_name: "single_character",
        funnel_id: funnelId,
        service_detail: "my_page",
      },
      [ANALYTICS_TOOL.FIREBASE, ANALYTICS_TOOL.MIXPANEL, ANALYTICS_TOOL.POMARO],
    );
  }, [character, funnelId]);
}
