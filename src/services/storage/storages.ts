import { keyValueStorage, userKeyValueStorage } from "@/platform/storage/keyValueStorage";
import { unionLogger } from "@/services/unionLogger";

export type StorageSlot = {
  get: () => string | undefined;
  set: (value: string) => void;
  remove: () => void;
};

type Storage = {
  get: (key: string) => string | undefined;
  set: (key: string, value: string) => void;
  remove: (key: string) => void;
};

/** `createStorageBuilder(storage).value("string").key("…").build()` accesses one stored value. */
export const createStorageBuilder = (storage: Storage) => ({
  value: (_type: "string") => ({
    key: (key: string) => ({
      build: (): StorageSlot => ({
        get: () => storage.get(key),
        set: (value) => storage.set(key, value),
        remove: () => storage.remove(key),
      }),
    }),
  }),
});

/** Storage of the persisted stores. */
export const kvStorageForStores = {
  getItem: (key: string): string | null => keyValueStorage.getString(key) ?? null,
  setItem(key: string, text: string) {
    try {
      keyValueStorage.set(key, text);
    } catch (error) {
      // The device's storage is full. The app continues with the state in memory.
      unionLogger.warn("[storage] not saved", { key, error });
    }
  },
  removeItem(key: string) {
    keyValueStorage.remove(key);
  },
};

const GUEST_PREFIX = "guest";
let prefix = GUEST_PREFIX;

const withUserPrefix = (key: string) => `${prefix}/${key}`;

/** Separate entries for each account and for guests. */
export const userStorage = {
  signIn(zorliUid: string) {
    prefix = `user:${zorliUid}`;
  },
  signOut() {
    prefix = GUEST_PREFIX;
  },
  getString: (key: string): string | undefined => userKeyValueStorage.getString(withUserPrefix(key)),
  set(key: string, text: string) {
    try {
      userKeyValueStorage.set(withUserPrefix(key), text);
    } catch {
      // The device's storage is full. These entries can be fetched again.
      unionLogger.warn("[storage] not saved", { key });
    }
  },
};
