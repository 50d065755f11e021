import { Linking } from "react-native";

/** The app's own addresses; app.json registers the same names with the phone. */
const APP_SCHEME = /^(?:zorlicharacter|widget):\/\//i;
/** Pages, mail, phone calls, messages, maps and the stores. */
const SYSTEM_SCHEME = /^(?:https?:\/\/|mailto:|tel:|sms:|geo:|maps:|market:\/\/|itms-apps:\/\/)/i;

type AppLinkOpener = (address: string) => boolean;
let openAppLink: AppLinkOpener = () => false;

/** The navigator says here how it opens the app's own addresses, those on the web too. */
export const setAppLinkOpener = (opener: AppLinkOpener) => {
  openAppLink = opener;
};

export const canOpenUrl = (address: string) => SYSTEM_SCHEME.test(address) || APP_SCHEME.test(address);

/**
 * Opens an address that comes from outside: the app's own go to the navigator, web, mail, phone and store links
 * to the system, anything else is refused. Call it straight from a press: browsers open new tabs only then.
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

/** A page that nobody on the way can read or change; one from this very device counts, as in browsers. */
export function isSecureUrl(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address);
    return protocol === "https:" || (protocol === "http:" && LOCAL_HOSTS.includes(hostname));
  } catch {
    return false;
  }
}
