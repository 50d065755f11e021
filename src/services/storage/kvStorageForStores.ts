import { keyValueStorage } from "@/platform/storage/keyValueStorage";
import { unionLogger } from "@/services/logging/unionLogger";

/** What every persisted store reads and writes through. */
export const kvStorageForStores = {
  getItem: (key: string): string | null => keyValueStorage.getString(key) ?? null,
  setItem(key: string, text: string) {
    try {
      keyValueStorage.set(key, text);
    } catch (error) {
      // A full device: the app goes on with what it holds in memory.
      unionLogger.warn("[storage] not saved", { key, error });
    }
  },
  removeItem(key: string) {
    keyValueStorage.remove(key);
  },
};
