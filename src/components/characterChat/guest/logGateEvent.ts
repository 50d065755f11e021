/*
 * Sends an analytics event with a guest's visit rewritten to snake_case keys and a fixed screen
 * and service, so that callers give only the event name, the visit and the feature.
 */
import { Analytics } from "@/services/analytics/Analytics";

export type GuestVisit = { characterId: string; funnelId?: string };

export const logGateEvent = (
  eventName: string,
  { characterId, funnelId, featureName }: GuestVisit & { featureName: string },
) =>
  Analytics.logEvent(eventName, {
    character_id: characterId,
    feature_name: featureName,
    funnel_id: funnelId,
    screen_name: "GuestChatRoomScreen",
    service_detail: "chat",
  });
