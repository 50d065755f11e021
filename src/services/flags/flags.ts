import type { IVariant } from "unleash-proxy-client";
import { create } from "zustand";
import { jsonParseSafely } from "@/lib/value";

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
  /** Whether the toggle is on. `enabled` is only true if a variant applies too. */
  feature_enabled: boolean;
};

/** A store instead of a context, because sheets and dialogs are rendered outside the provider. */
export const useTogglesStore = create<{
  toggles: Record<string, Toggle>;
  /** Fetches the toggles now instead of at the next interval. */
  reload: () => Promise<void>;
}>()(() => ({ toggles: {}, reload: async () => {} }));

const DISABLED: Toggle = { name: "disabled", enabled: false, feature_enabled: false };

/**
 * A toggle with its variant: `useVariant(UNLEASH_TOGGLE_KEY.USERNOTE)`. Operators edit the payload by hand, so parse it
 * with `jsonParseSafely` and a default.
 */
export const useVariant = (toggleName: string): Toggle =>
  useTogglesStore(({ toggles }) => toggles[toggleName] ?? DISABLED);

export const useFlag = (toggleName: string): boolean => useVariant(toggleName).feature_enabled;

/** The payload has one switch for the app and one for the website. */
type Switches = { app: boolean; web: boolean };

const DEFAULT_SWITCHES: Switches = { app: true, web: false };

export function useAppFeatureFlag({ unleashKey }: { unleashKey: UnleashKey }): boolean {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY[unleashKey]);
  const switches = jsonParseSafely<Switches | null>(payload?.value, DEFAULT_SWITCHES);
  return enabled && switches?.app === true;
}
