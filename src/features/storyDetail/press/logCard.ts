import { Analytics } from "@/services/analytics/Analytics";
import type { EventProperties } from "@/services/analytics/constants";
import { sendEvent } from "@/services/analytics/sendEvent";

/** Cards are counted by the analytics and by our own event service. */
export function logCard(event: string, properties: EventProperties) {
  Analytics.logEvent(event, properties);
  sendEvent({ event, properties });
}
