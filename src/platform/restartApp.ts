import { reloadAppAsync } from "expo";
import { keyValueStorage } from "./storage/keyValueStorage";

const KEY = "is-restarted";

type Options = { path?: string; isForced?: boolean };

export function restartApp(_options?: Options) {
  keyValueStorage.set(KEY, true);
  void reloadAppAsync();
}

/** True once after it: the system then still names the link that had opened the app before. */
export function takeRestart(): boolean {
  const isRestarted = keyValueStorage.contains(KEY);
  keyValueStorage.remove(KEY);
  return isRestarted;
}
