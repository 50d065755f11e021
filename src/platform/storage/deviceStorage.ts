import * as SecureStore from "expo-secure-store";

/** Each request asks for the tokens, and nobody else writes here. */
const known = new Map<string, string>();

/** The system's protected storage, for credentials. */
export const deviceStorage = {
  get(key: string): string | undefined {
    const value = known.get(key) ?? SecureStore.getItem(key) ?? "";
    known.set(key, value);
    return value || undefined;
  },
  set(key: string, value: string) {
    SecureStore.setItem(key, value);
    known.set(key, value);
  },
  // Removing is asynchronous there and could outrun a later write; an empty text reads as absent.
  remove(key: string) {
    deviceStorage.set(key, "");
  },
  watchOtherTabs: (_onChange: () => void) => () => {},
};
