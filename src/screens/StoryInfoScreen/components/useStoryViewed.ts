/*
 * Sends one page-view event to two analytics services when the story first becomes available. The
 * visit fields go only to the second call.
 */
import { useEffect, useRef } from "react";
import type { Story } from "@/features/content/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";

type Visit = { featureName?: string; funnelId?: string; serviceDetail?: string };

/** Counts a visit of the page, once the story is known. */
export function useStoryViewed(story: Story | undefined, { featureName, funnelId, serviceDetail }: Visit) {
  const isLogged = useRef(false);
  useEffect(() => {
    if (!story || isLogged.current) return;
    // Set before sending, so that a later run of the effect, caused by a new story object or
    // changed visit fields, returns early. The ref lives as long as the mounted component.
    isLogged.current = true;
    const attributes = {
      character_id: story._id,
      character_name: story.name,
      creator_name: story.creator.nickname,
    };
    AirbridgeController.trackEvent("view_character_detail", {}, attributes);
    Analytics.logEvent("view_character_detail", {
      ...attributes,
      feature_name: featureName,
      funnel_id: funnelId,
      service_detail: serviceDetail,
    });
  }, [story, featureName, funnelId, serviceDetail]);
}
