/** The toggles' names on the server. */
export const UNLEASH_TOGGLE_KEY = {
  AB_TEST: "contents-app-ab-test",
  ARPG_CONFIG: "contents-fe-arpg-config",
  ATTENDANCE_MISSION_PEBBIT_QUANTITY: "contents-common-attendance-mission-pebbit-quantity",
  CHATTING_MAX_LENGTH: "contents-app-chatting-max-length",
  CONTENT_PREFERENCE: "contents-content-preference",
  FONT_SETTING: "contents-fe-font-setting",
  PURCHASE_TOGGLE: "contents-app-purchase-toggle",
  SERVICE_ERROR_ALERT: "contents-fe-service-error-alert",
  SSO_URL: "contents-fe-sso-url",
  STORY_CHAT_BRANCH: "contents-fe-story-chat-branch",
  STORY_CHAT_STREAM_DELAY: "contents-app-story-chat-stream-delay",
  USERNOTE: "contents-fe-usernote",
  USE_GIF: "contents-app-use-gif",
} as const;

/**
 * Callers pass the short key, such as "USERNOTE", and `useAppFeatureFlag` looks up
 * "contents-fe-usernote" with it. The union follows the object, so a new entry extends it and a
 * key that isn't in the table fails type checking.
 */
export type UnleashKey = keyof typeof UNLEASH_TOGGLE_KEY;
