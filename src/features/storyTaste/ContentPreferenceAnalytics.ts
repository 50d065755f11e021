/*
 * Sends the log events of the taste settings: entry buttons, page, save modal and keyword limit
 * toast. The logging methods merge a shared set of feature fields into each event, so that events
 * of one place are reported alike. Impression events take an id that the caller supplies. Some
 * members log nothing and just build values for other code to send.
 */
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";

export const CONTENT_PREFERENCE_ENTRY_POINT = {
  HOME_CHIP_SET: "home_chip_set",
  HOME_CHIP_UNSET: "home_chip_unset",
  PERSONAL_SETTING: "personal_setting",
} as const;
export type ContentPreferenceEntryPoint =
  (typeof CONTENT_PREFERENCE_ENTRY_POINT)[keyof typeof CONTENT_PREFERENCE_ENTRY_POINT];

export const TASTE_NOTIFICATION_MODAL_TITLE = "취향저격 작품 소식을 알려드릴까요?";

const SETTINGS = { feature_name: "character", service_detail: "my_page" };
const HOME = { feature_name: "character", service_detail: "home" };

export const ContentPreferenceAnalytics = {
  // The entry point decides where the click is counted: `personal_setting` goes out with
  // `my_page`, both home chip values with `home`.
  logEntryButtonClick: (entryPoint: ContentPreferenceEntryPoint) =>
    Analytics.logEvent("click_taste_setting_entry_btn", {
      ...(entryPoint === CONTENT_PREFERENCE_ENTRY_POINT.PERSONAL_SETTING ? SETTINGS : HOME),
      entry_point: entryPoint,
    }),
  logViewPage: (entryPoint: ContentPreferenceEntryPoint) =>
    Analytics.logEvent("view_taste_setting_page", { ...SETTINGS, entry_point: entryPoint }),
  // Without a list the `keyword_list` field is left out altogether; an empty list is truthy and is
  // sent.
  logActionButtonClick: ({ btnType, keywordList }: { btnType: string; keywordList?: string[] }) =>
    Analytics.logEvent("click_taste_setting_action_btn", {
      ...SETTINGS,
      btn_type: btnType,
      ...(keywordList && { keyword_list: keywordList }),
    }),
  logKeywordLimitToastImpression: (impId: string) =>
    Analytics.logEvent("imp_taste_keyword_limit_toast", { ...SETTINGS, imp_id: impId, is_for_funnel: false }),
  logSaveModalImpression: (impId: string) =>
    Analytics.logEvent("imp_taste_setting_save_modal", { ...SETTINGS, imp_id: impId, is_for_funnel: false }),
  logSaveModalButtonClick: (btnType: string) =>
    Analytics.logEvent("click_taste_setting_save_modal_btn", { ...SETTINGS, btn_type: btnType }),
  createImpressionId: uuid,
  // Logs nothing itself: the save hook passes these fields on to the alarm nudge.
  getTasteNotificationEventParams: (impId: string, selectedTagCount: number) => ({
    feature_name: "notification",
    imp_id: impId,
    selected_tag_count: selectedTagCount,
    service_detail: "my_page",
    title: TASTE_NOTIFICATION_MODAL_TITLE,
  }),
  getPreviewCardExtraProperties: () => ({ page_name: "taste_setting" }),
};
