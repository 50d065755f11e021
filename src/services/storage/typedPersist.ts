import type { StateCreator } from "zustand";
import { type PersistOptions, persist, type StorageValue } from "zustand/middleware";
import { jsonParseSafely } from "@/lib/value";
import { kvStorageForStores } from "./kvStorageForStores";
import type { StorageKey } from "./STORAGE_KEY";

type Options<State> = Pick<
  PersistOptions<State, Partial<State>>,
  "partialize" | "merge" | "version" | "migrate"
> & { name: StorageKey };

/** Unreadable text counts as none: with an error, the store's hydration would never finish. */
function readSaved<State>(name: string): StorageValue<State> | null {
  const saved = jsonParseSafely<Partial<StorageValue<State>> | null>(kvStorageForStores.getItem(name), null);
  return saved && typeof saved.state === "object" && saved.state ? (saved as StorageValue<State>) : null;
}

/** Saves a store's state on the device. */
export const typedPersist = <State extends object>(
  creator: StateCreator<State, [["zustand/persist", unknown]]>,
  options: Options<State>,
) =>
  persist<State, [], [], Partial<State>>(creator, {
    ...options,
    storage: {
      getItem: readSaved,
      setItem: (name, saved) => kvStorageForStores.setItem(name, JSON.stringify(saved)),
      removeItem: kvStorageForStores.removeItem,
    },
  });
