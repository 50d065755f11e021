import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { navigationRef } from "@/services/navigation/navigationRef";

/** Tells what somebody does with posts, never what these say. */
export const logFeedEvent = (name: string, properties: EventProperties) =>
  Analytics.logEvent(name, {
    feature_name: "",
    screen_name: navigationRef.getCurrentRoute()?.name,
    service_detail: "feed",
    ...properties,
  });
