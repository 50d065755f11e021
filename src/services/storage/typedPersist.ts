import type { StateCreator } from "zustand";
import { type PersistOptions, type PersistStorage, persist, type StorageValue } from "zustand/middleware";
import { jsonParseSafely } from "@/lib/value";
import { kvStorageForStores } from "./kvStorageForStores";
import type { StorageKey } from "./STORAGE_KEY";

type Options<State> = {
  name: StorageKey;
  /** The fields that are saved; all but the operations when absent. */
  partialize?: (state: State) => Partial<State>;
  version?: number;
  migrate?: PersistOptions<State, Partial<State>>["migrate"];
};

/** A text that can't be read counts as none, so the store starts from its initial state. */
function readSaved<State>(name: string): StorageValue<State> | null {
  const saved = jsonParseSafely<Partial<StorageValue<State>> | null>(kvStorageForStores.getItem(name), null);
  return saved && typeof saved.state === "object" && saved.state ? (saved as StorageValue<State>) : null;
}

/** Makes a store outlive a restart. */
export function typedPersist<State extends object>(
  creator: StateCreator<State, [["zustand/persist", unknown]]>,
  { partialize = (state) => state, ...options }: Options<State>,
) {
  const storage: PersistStorage<Partial<State>> = {
    getItem: readSaved<Partial<State>>,
    setItem: (name, value) => kvStorageForStores.setItem(name, JSON.stringify(value)),
    removeItem: kvStorageForStores.removeItem,
  };
  return persist<State, [], [], Partial<State>>(creator, { ...options, partialize, storage });
}
