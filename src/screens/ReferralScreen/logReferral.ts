/*
 * Sends referral events to Analytics with the fields they have in common.
 */
import { Analytics } from "@/services/analytics/Analytics";

type ReferralEvent =
  | "view_referral_page"
  | "imp_referral_alert_modal"
  | "imp_scroll_to_top_btn"
  | "click_scroll_to_top_btn"
  | "click_referral_share_btn"
  | "click_referral_pebbit_get_btn"
  | "imp_referral_pebbit_complete_modal";

/**
 * The details are spread first, so the fixed fields win over a detail of the same name.
 */
export const logReferral = (name: ReferralEvent, details: Record<string, string | undefined> = {}) =>
  Analytics.logEvent(name, {
    ...details,
    feature_name: "referral",
    screen_name: "ReferralScreen",
    service_detail: "my_page",
  });
