/*
 * Maps the clicks of the profile tab to named analytics events with fixed parameters. Callers pass
 * at most one value, and the event and parameter names stay here, so screens don't repeat them.
 */
import { Analytics } from "@/services/analytics/Analytics";

/**
 * Used as a shorthand property below, so the constant's name is itself the parameter key that gets
 * sent. Renaming it would change the events.
 */
const service_detail = "my_page";

/** The events of the MY tab. */
export const MyProfileAnalytics = {
  // The argument is in snake case because the shorthand sends its name as the parameter key.
  logSocialCommunityClick: (source_type: string) =>
    Analytics.logEvent("click_social_community_btn", { feature_name: "", service_detail, source_type }),
  // The callers in the shown hooks pass "megatalk", "profile" or "coin" to tell the buttons apart
  // under one event name.
  logMyPageCategoryClick: (btn_type: string) =>
    Analytics.logEvent("click_my_page_category_btn", { feature_name: "my_page", service_detail, btn_type }),
  logChatDefaultSettingsClick: () =>
    Analytics.logEvent("click_chat_default_settings", { feature_name: "character", service_detail }),
  logUserVoiceCenterClick: () =>
    Analytics.logEvent("click_user_voice_center", { feature_name: "user_voice", service_detail }),
  // Here "my_page" travels in position instead of service_detail, unlike the other events of this
  // tab.
  logImageClick: () =>
    Analytics.logEvent("click_image_btn", {
      feature_name: "image_edit",
      position: "my_page",
      service_detail: "",
    }),
  // Sends its own service_detail, "set", in place of the shared constant.
  logSetClick: () => Analytics.logEvent("click_set_btn", { feature_name: "set", service_detail: "set" }),
  logReferralClick: () =>
    Analytics.logEvent("click_referral_btn", {
      feature_name: "referral",
      screen_name: "MyProfileScreen",
      service_detail,
    }),
  logSubscribedSeriesClick: () =>
    Analytics.logEvent("click_subscribed_page_btn", { feature_name: "character", service_detail }),
  logLoginClick: () =>
    Analytics.logEvent("click_login_btn", {
      feature_name: "login",
      screen_name: "MyProfileScreen",
      service_detail,
    }),
};
