/**
 * Describes a feature flag and lists the flags with their starting values. Payloads are `unknown`,
 * so the compiler doesn't check their shape, and a reader has to know the form that belongs to a
 * name. A flag that is off can still carry a sample payload, ready for when it is switched on. The
 * record is a single shared object: editing an entry in place would change it for everyone who
 * imports it, so changes belong in a copy.
 */
export type Flag = {
  isOn: boolean;
  /** Sent as JSON, or as it is if it's a string. */
  payload?: unknown;
  /** Enabled without a variant. */
  hasNoVariant?: boolean;
};

/** The app's feature flags with sample payloads. */
export const initialFlags: Record<string, Flag> = {
  "contents-fe-service-error-alert": {
    isOn: false,
    payload: {
      app: { id: 1, label: "일부 채팅이 느려요", title: "원인을 찾고 있어요. 잠시 후 다시 시도해 주세요." },
    },
  },
  "contents-app-purchase-toggle": {
    isOn: false,
    payload: {
      pebbit: { isDisabled: true, description: "결제 점검 중이에요" },
      subscription: { isDisabled: false, description: "" },
      unlimited: { isDisabled: false, description: "" },
    },
  },
  "contents-fe-story-chat-branch": { isOn: true },
  "contents-content-preference": { isOn: true },
  "contents-app-use-gif": { isOn: true },
  "contents-fe-arpg-config": { isOn: true, payload: { maxCharacterCount: 3 } },
  "contents-fe-usernote": { isOn: true, payload: { pebbitQuantity: 10, isBeta: false, maxLength: 2000 } },
  "contents-fe-font-setting": {
    isOn: false,
    payload: { availableFonts: ["pretendard", "nanummyeongjo"] },
  },
  "contents-common-attendance-mission-pebbit-quantity": {
    isOn: false,
    payload: { quantity: 350, title: "매일 출석하고 페빗 받기" },
  },
  "contents-app-chatting-max-length": { isOn: false, payload: { episodeChat: 500 } },
  "contents-app-story-chat-stream-delay": {
    isOn: false,
    payload: { delayRatio: 1, slice: 4, maxDuration: 500 },
  },
  "contents-fe-sso-url": { isOn: false, payload: "" },
};
