import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { navigationRef } from "@/services/navigation/navigationRef";

/** Don't pass the text of a post. */
export const logFeedEvent = (name: string, properties: EventProperties) =>
  Analytics.logEvent(name, {
    feature_name: "",
    screen_name: navigationRef.getCurrentRoute()?.name,
    service_detail: "feed",
    ...properties,
  });
