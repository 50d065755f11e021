/*
 * Sends a guest preview's analytics events with fixed screen fields, adding the visit's character
 * and its funnel id, if any.
 */
import { Analytics } from "@/services/analytics/Analytics";

export type GuestVisit = { characterId: string; funnelId?: string };

export const logGateEvent = (eventName: string, { characterId, funnelId }: GuestVisit) =>
  Analytics.logEvent(eventName, {
    character_id: characterId,
    feature_name: "character",
    funnel_id: funnelId,
    screen_name: "GuestEpisodeChatRoomScreen",
    service_detail: "chat",
  });
