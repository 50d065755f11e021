import { Linking } from "react-native";

/** Registered in app.json. */
const APP_SCHEME = /^(?:zorlicharacter|widget):\/\//i;
const SYSTEM_SCHEME = /^(?:https?:\/\/|mailto:|tel:|sms:|geo:|maps:|market:\/\/|itms-apps:\/\/)/i;

type AppLinkOpener = (address: string) => boolean;
let openAppLink: AppLinkOpener = () => false;

/** `opener` opens links to screens of the app and returns false for all others. */
export const setAppLinkOpener = (opener: AppLinkOpener) => {
  openAppLink = opener;
};

export const canOpenUrl = (address: string) => SYSTEM_SCHEME.test(address) || APP_SCHEME.test(address);

/**
 * Opens app links in the navigator, and web, mail, phone and store links in the system. Call it directly in a press
 * handler, or browsers block the new tab.
 */
export async function openExternal(address: string): Promise<boolean> {
  if (openAppLink(address)) return true;
  if (!SYSTEM_SCHEME.test(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}

const LOCAL_HOSTS = ["localhost", "127.0.0.1", "10.0.2.2"];

/** HTTPS, or HTTP on this device. */
export function isSecureUrl(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address);
    return protocol === "https:" || (protocol === "http:" && LOCAL_HOSTS.includes(hostname));
  } catch {
    return false;
  }
}
