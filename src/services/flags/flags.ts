import type { IVariant } from "unleash-proxy-client";
import { create } from "zustand";
import { jsonParseSafely } from "@/lib/value";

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

type UnleashKey = keyof typeof UNLEASH_TOGGLE_KEY;

type Toggle = IVariant & {
  /** The toggle is on; `enabled` says that one of its variants applies. */
  feature_enabled: boolean;
};

/** What the running client knows. Sheets and dialogs lie outside the provider's tree and read it too. */
export const useTogglesStore = create<{
  toggles: Record<string, Toggle>;
  /** Asks for them now, before their time has come. */
  reload: () => Promise<void>;
}>()(() => ({ toggles: {}, reload: async () => {} }));

const OFF: Toggle = { name: "disabled", enabled: false, feature_enabled: false };

/**
 * A toggle with its variant, by the name on the server: `useVariant(UNLEASH_TOGGLE_KEY.USERNOTE)`. The payload
 * is whatever an operator typed: read it with `jsonParseSafely` and a default.
 */
export const useVariant = (toggleName: string): Toggle =>
  useTogglesStore(({ toggles }) => toggles[toggleName] ?? OFF);

/** Whether a toggle is on, whatever its variant. */
export const useFlag = (toggleName: string): boolean => useVariant(toggleName).feature_enabled;

/** Each client of the service has its own switch in the payload. */
type Switches = { app: boolean; web: boolean };

const DEFAULT_SWITCHES: Switches = { app: true, web: false };

export function useAppFeatureFlag({ unleashKey }: { unleashKey: UnleashKey }): boolean {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY[unleashKey]);
  const switches = jsonParseSafely<Switches | null>(payload?.value, DEFAULT_SWITCHES);
  return enabled && switches?.app === true;
}
