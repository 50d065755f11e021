import { keyValueStorage, userKeyValueStorage } from "@/platform/storage/keyValueStorage";
import { unionLogger } from "@/services/unionLogger";

type Device = {
  get: (key: string) => string | undefined;
  set: (key: string, value: string) => void;
  remove: (key: string) => void;
};

const VALUE_KINDS = {
  string: { read: (text: string) => text, write: (value: string) => value },
};

export type StorageSlot<T> = { get: () => T | undefined; set: (value: T) => void; remove: () => void };

/** `createStorageBuilder(device).value("string").key("…").build()` gives the accessor of one stored value. */
export function createStorageBuilder(device: Device) {
  return {
    value: (kind: keyof typeof VALUE_KINDS) => ({
      key: (key: string) => ({
        build: (): StorageSlot<string> => ({
          get() {
            const text = device.get(key);
            return text === undefined ? undefined : VALUE_KINDS[kind].read(text);
          },
          set: (value) => device.set(key, VALUE_KINDS[kind].write(value)),
          remove: () => device.remove(key),
        }),
      }),
    }),
  };
}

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

const GUEST = "guest";
let space = GUEST;

const withUserPrefix = (key: string) => `${space}/${key}`;

/** Entries that belong to one account; guests share a space of their own. */
export const userStorage = {
  signIn(zorliUid: string) {
    space = `user:${zorliUid}`;
  },
  signOut() {
    space = GUEST;
  },
  getString: (key: string): string | undefined => userKeyValueStorage.getString(withUserPrefix(key)),
  set(key: string, text: string) {
    try {
      userKeyValueStorage.set(withUserPrefix(key), text);
    } catch {
      // A full device: what stands here can be fetched again.
      unionLogger.warn("[storage] not saved", { key });
    }
  },
};
