import { keyValueStorage } from "./keyValueStorage";

const KEY = "is-installed";

/** True once, at the first start of an installation. */
export function isNewInstallation(): boolean {
  if (keyValueStorage.contains(KEY)) return false;
  // Installations from before this mark have other entries.
  const isNew = keyValueStorage.getAllKeys().length === 0;
  keyValueStorage.set(KEY, true);
  return isNew;
}
