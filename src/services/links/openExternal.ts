import { Linking } from "react-native";

/** The app's own addresses; app.json registers the same names with the phone. */
const APP_SCHEME = /^(?:zorlicharacter|widget):\/\//i;
const SYSTEM_SCHEME = /^(?:https?:\/\/|mailto:|tel:)/i;

type AppLinkOpener = (address: string) => boolean;
let openAppLink: AppLinkOpener = () => false;

/** The navigator says here how it opens the app's own addresses. */
export const setAppLinkOpener = (opener: AppLinkOpener) => {
  openAppLink = opener;
};

export const isOpenable = (address: string) => SYSTEM_SCHEME.test(address) || APP_SCHEME.test(address);

/**
 * Opens an address that comes from outside: web, mail and phone links go to the system, the app's own to the
 * navigator, anything else is refused. Call it straight from a press: browsers open new tabs only then.
 */
export async function openExternal(address: string): Promise<boolean> {
  if (APP_SCHEME.test(address)) return openAppLink(address);
  if (!SYSTEM_SCHEME.test(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
