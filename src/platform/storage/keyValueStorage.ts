import { Platform } from "react-native";
import { createMMKV } from "react-native-mmkv";

/** Synchronous. Browsers use `localStorage`. */
export const keyValueStorage = createMMKV({ id: "tavio-app-storage" });

export const userKeyValueStorage = createMMKV({ id: "tavio-user-storage" });

const INSTALLED_KEY = "is-installed";

/** Returns true only at the first start of an installation. */
export function isNewInstallation(): boolean {
  if (Platform.OS === "web" || keyValueStorage.contains(INSTALLED_KEY)) return false;
  // Older installations have other entries, but not this key.
  const isNew = keyValueStorage.getAllKeys().length === 0;
  keyValueStorage.set(INSTALLED_KEY, true);
  return isNew;
}
