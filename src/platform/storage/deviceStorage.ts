import * as SecureStore from "expo-secure-store";

/** Each request asks for the tokens, and nobody else writes here. */
const known = new Map<string, string>();

/** Some phones forget the key to what they have stored. What can't be read is absent. */
function read(key: string): string {
  try {
    return SecureStore.getItem(key) ?? "";
  } catch {
    return "";
  }
}

/** The system's protected storage, for credentials. */
export const deviceStorage = {
  get(key: string): string | undefined {
    const value = known.get(key) ?? read(key);
    known.set(key, value);
    return value || undefined;
  },
  set(key: string, value: string) {
    known.set(key, value);
    try {
      SecureStore.setItem(key, value);
    } catch {
      // The login lasts until the app is closed.
    }
  },
  // Removing is asynchronous there and could outrun a later write; an empty text reads as absent.
  remove(key: string) {
    deviceStorage.set(key, "");
  },
  watchOtherTabs: (_onChange: () => void) => () => {},
};
