import * as SecureStore from "expo-secure-store";

/** The system's protected storage, for credentials. */
export const deviceStorage = {
  get: (key: string): string | undefined => SecureStore.getItem(key) || undefined,
  set: (key: string, value: string) => SecureStore.setItem(key, value),
  // Removing is asynchronous there and could outrun a later write; an empty text reads as absent.
  remove: (key: string) => SecureStore.setItem(key, ""),
};
