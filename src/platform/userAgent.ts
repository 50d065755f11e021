/*
 * Supplies the user agent text on phones: what the system's web view reports, or the fixed text
 * for the current platform when that answer is null or undefined.
 */
import Constants from "expo-constants";
import { PLATFORM } from "./env";

const FIXED_AGENTS = {
  android:
    "Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/121.0.0.0 Mobile Safari/537.36",
  ios: "Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.0 Mobile/15E148 Safari/604.1",
};

/** What a page sees when the system's own text isn't known. */
export const fixedUserAgent = FIXED_AGENTS[PLATFORM];

export const getUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? fixedUserAgent;
