/*
 * Logs an event with the screen's fixed properties, which `properties` can override.
 */
import { Analytics } from "@/services/analytics/Analytics";

export const logProfileEdit = (name: string, properties?: object) =>
  Analytics.logEvent(name, {
    feature_name: "character",
    screen_name: "UserProfileEditScreen",
    service_detail: "my_page",
    ...properties,
  });
