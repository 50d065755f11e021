/*
 * Collects the addresses, keys and switches of the app in one object, which is built once when the
 * module loads. `getBackendUrl` finds the base address. Entries with an `EXPO_PUBLIC_` variable
 * prefer it and otherwise use a path below that base or a fixed value. Some services, such as
 * `UPDATES_URL` and `PUSH_URL`, have no variable and always use the base.
 */
import Constants from "expo-constants";
import { Platform } from "react-native";

/** Browsers count as Android. */
export const PLATFORM: "android" | "ios" = Platform.OS === "ios" ? "ios" : "android";

/**
 * The order matters: an explicit setting wins, then a web page uses the server that it came from,
 * and only then come the local development hosts.
 */
function getBackendUrl(): string {
  const configured = process.env.EXPO_PUBLIC_BACKEND_URL;
  // Paths are appended with their own slash, so one at the end would be doubled. An unset or empty
  // variable moves on to the next choice.
  if (configured) return configured.replace(/\/$/, "");
  // `window` is missing when web code is rendered outside a browser; that case ends at localhost.
  if (Platform.OS === "web" && typeof window !== "undefined") return window.location.origin;
  // The host computer's address in the Android emulator.
  return Platform.OS === "android" ? "http://10.0.2.2:4600" : "http://localhost:4600";
}

/** The local backend replaces all services without their own URL. */
const backend = getBackendUrl();
const environment = process.env.EXPO_PUBLIC_ENV ?? "prod";

/**
 * `??` falls back only for an unset variable, so an empty one stays an empty text. `IS_DEV`
 * differs: empty counts as unset and takes `__DEV__`, and a text other than "true", such as "1",
 * means false. `TRACKING_HOSTS` is split without trimming, so its variable must have no spaces
 * around the commas. `host` keeps a port such as 4600, `hostname` drops it.
 */
export const ENV = {
  ENV: environment,
  SLUG: `zorlicharacter-${environment}`,
  IS_DEV: process.env.EXPO_PUBLIC_IS_DEV ? process.env.EXPO_PUBLIC_IS_DEV === "true" : __DEV__,
  APP_VERSION: Constants.expoConfig?.version ?? "1.0.0",
  /** Android 13's API level. */
  ANDROID_13_SDK_VERSION: 33,
  LOCALE_SERVICE: process.env.EXPO_PUBLIC_LOCALE ?? "ko-KR",

  AUTH_API_URL: process.env.EXPO_PUBLIC_AUTH_API_URL ?? `${backend}/api/auth`,
  TAVIO_API_URL: process.env.EXPO_PUBLIC_TAVIO_API_URL ?? `${backend}/api/tavio`,
  TAVIO_CASH_API_URL: process.env.EXPO_PUBLIC_TAVIO_CASH_API_URL ?? `${backend}/api/cash`,
  TAVIO_GEN_API_URL: process.env.EXPO_PUBLIC_TAVIO_GEN_API_URL ?? `${backend}/api/gen`,
  TAVIO_PAGE_API_URL: process.env.EXPO_PUBLIC_TAVIO_PAGE_API_URL ?? `${backend}/api/page`,
  SERVER_EVENT_API_URL: process.env.EXPO_PUBLIC_SERVER_EVENT_API_URL ?? `${backend}/api/event`,
  API_GATEWAY_URL: process.env.EXPO_PUBLIC_API_GATEWAY_URL ?? backend,
  SOCKET_IO_HANDSHAKE_PATH: "/gateway/socket.io",

  SSO_WEBVIEW_URL: process.env.EXPO_PUBLIC_SSO_WEBVIEW_URL ?? `${backend}/web/sso`,
  WEBVIEW_URL: process.env.EXPO_PUBLIC_WEBVIEW_URL ?? `${backend}/web`,
  WEBVIEW_DOMAIN: process.env.EXPO_PUBLIC_WEBVIEW_DOMAIN ?? new URL(backend).hostname,
  /** Links to these hosts open the app: shared links and the website. */
  SHARE_HOST: process.env.EXPO_PUBLIC_SHARE_HOST ?? new URL(backend).host,
  MAIN_HOST: process.env.EXPO_PUBLIC_MAIN_HOST ?? new URL(backend).host,
  /** Hosts of campaign links. */
  TRACKING_HOSTS: (
    process.env.EXPO_PUBLIC_TRACKING_HOSTS ?? "go.tavio.example,ad.tavio.example,link.tavio.example"
  ).split(","),
  /** The website with the event pages. */
  PRODUCT_WEB_URL: process.env.EXPO_PUBLIC_PRODUCT_WEB_URL ?? `${backend}/web`,
  IMAGE_URL: process.env.EXPO_PUBLIC_IMAGE_URL ?? `${backend}/cdn`,
  IMAGE_TRANSFORM_URL: process.env.EXPO_PUBLIC_IMAGE_TRANSFORM_URL ?? backend,

  UNLEASH_V2_URL: process.env.EXPO_PUBLIC_UNLEASH_V2_URL ?? `${backend}/services/flags/api/frontend`,
  UNLEASH_V2_CLIENT_KEY: process.env.EXPO_PUBLIC_UNLEASH_CLIENT_KEY ?? "local",
  REVOPUSH_DEPLOYMENT_KEY_ANDROID: process.env.EXPO_PUBLIC_REVOPUSH_DEPLOYMENT_KEY_ANDROID ?? "local-android",
  REVOPUSH_DEPLOYMENT_KEY_IOS: process.env.EXPO_PUBLIC_REVOPUSH_DEPLOYMENT_KEY_IOS ?? "local-ios",
  GOOGLE_WEB_CLI_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? "local",
  GOOGLE_ACCOUNTS_URL: `${backend}/services/google`,
  CHANNEL_PLUGIN_KEY: process.env.EXPO_PUBLIC_CHANNEL_PLUGIN_KEY ?? "local",
  CHANNEL_TALK_URL: `${backend}/services/customer-chat`,
  UPDATES_URL: `${backend}/services/updates`,
  DOCUMENTS_URL: `${backend}/services/documents`,
  DEVICE_STORE_URL: `${backend}/api/cash/cash`,
  PUSH_URL: `${backend}/services/push`,
  ANALYTICS_URL: `${backend}/services/analytics`,
  EVENT_GATEWAY_URL: process.env.EXPO_PUBLIC_EVENT_GATEWAY_URL ?? `${backend}/services/events`,
  EVENT_GATEWAY_DEV_URL: process.env.EXPO_PUBLIC_EVENT_GATEWAY_DEV_URL ?? `${backend}/services/events`,
  POMARO_API_KEY: process.env.EXPO_PUBLIC_POMARO_API_KEY ?? "local",
  DATADOG_FE_APP_CLIENT_TOKEN: process.env.EXPO_PUBLIC_DATADOG_FE_APP_CLIENT_TOKEN ?? "local",
} as const;
