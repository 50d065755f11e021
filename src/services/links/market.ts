/*
 * Leads the user to the newest version: to the store's page on a phone, or through a restart in a
 * browser.
 */
import { Linking, Platform } from "react-native";
import { restartApp } from "@/platform/restartApp";
import { CHARACTER_WEBVIEW_URL } from "./pages";

const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID ?? "0000000000";
const ANDROID_APPLICATION_ID = process.env.EXPO_PUBLIC_ANDROID_APPLICATION_ID ?? "com.zorli.character";

export function getMarketUrl(): string {
  if (Platform.OS === "ios") return `itms-apps://apps.apple.com/cn/app/id${APP_STORE_ID}`;
  if (Platform.OS === "android") {
    return `https://play.google.com/store/apps/details?id=${ANDROID_APPLICATION_ID}`;
  }
  // Reached on the web, where there is no store to open.
  return CHARACTER_WEBVIEW_URL;
}

export function openMarket() {
  // A browser gets the new version by loading the page again.
  if (Platform.OS === "web") return restartApp();
  // `openURL` rejects when nothing on the device can open the address. That is swallowed, so the
  // press then does nothing.
  Linking.openURL(getMarketUrl()).catch(() => {});
}
