/*
 * Sends the events of the alarm settings with their common fields. Toggle presses go to both
 * Analytics and Airbridge, while other events logged here go to Analytics alone.
 */
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { toAnalyticsPushType } from "./toAnalyticsPushType";

/**
 * Fields in `properties` win over the two defaults, because they are spread last.
 */
export const logAlarmSettings = (event: string, properties = {}) =>
  Analytics.logEvent(event, { feature_name: "alarm_center", service_detail: "set", ...properties });

/** `isOn` is the state after the press. */
export function logPushToggle(type: string, isOn: boolean) {
  const properties = { is_on: isOn, push_type: toAnalyticsPushType(type) };
  logAlarmSettings("click_push_toggle_btn", properties);
  AirbridgeController.trackEvent("click_push_toggle_btn", undefined, properties);
}
