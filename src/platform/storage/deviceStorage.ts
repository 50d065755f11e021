import * as SecureStore from "expo-secure-store";

/** Cached, because every request reads the tokens. */
const cache = new Map<string, string>();

/** Some phones lose the encryption key. Unreadable values count as absent. */
function read(key: string): string {
  try {
    return SecureStore.getItem(key) ?? "";
  } catch {
    return "";
  }
}

/** The system's protected storage for credentials. */
export const deviceStorage = {
  get(key: string): string | undefined {
    const value = cache.get(key) ?? read(key);
    cache.set(key, value);
    return value || undefined;
  },
  set(key: string, value: string) {
    cache.set(key, value);
    try {
      SecureStore.setItem(key, value);
    } catch {
      // The session lasts until the app is closed.
    }
  },
  // `deleteItemAsync` could finish after a later write, so store an empty text instead.
  remove(key: string) {
    deviceStorage.set(key, "");
  },
  watchOtherTabs: (_onChange: () => void) => () => {},
};
