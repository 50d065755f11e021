/*
 * Connects zustand's persist middleware to the device's storage and tells components when a store
 * has been restored. Saved text passes through readSaved, which turns unusable content into null,
 * so the store then starts from its initial state. State is written back as JSON through
 * kvStorageForStores.
 */
import { useEffect, useState } from "react";
import type { StateCreator } from "zustand";
import { type PersistOptions, persist, type StorageValue } from "zustand/middleware";
import { jsonParseSafely } from "@/lib/value";
import type { StorageKey } from "./STORAGE_KEY";
import { kvStorageForStores } from "./storages";

/**
 * The name must be a known StorageKey. The storage itself can't be passed, because typedPersist
 * supplies it.
 */
type Options<State> = Pick<
  PersistOptions<State, Partial<State>>,
  "partialize" | "merge" | "version" | "migrate"
> & { name: StorageKey };

/** Invalid text counts as empty, because an error would prevent the store's hydration. */
function readSaved<State>(name: string): StorageValue<State> | null {
  const saved = jsonParseSafely<Partial<StorageValue<State>> | null>(kvStorageForStores.getItem(name), null);
  // The last check is needed because typeof null is "object" too: {"state":null} passes the typeof
  // test and is refused only here.
  return saved && typeof saved.state === "object" && saved.state ? (saved as StorageValue<State>) : null;
}

/** Persists a store's state on the device. */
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

type PersistedStore = {
  persist: { hasHydrated: () => boolean; onFinishHydration: (listener: () => void) => () => void };
};

export function useHasHydrated(store: PersistedStore): boolean {
  const [hasHydrated, setHasHydrated] = useState(() => store.persist.hasHydrated());
  useEffect(() => {
    // Hydration may end between the first render and this effect. The listener would then come too
    // late, so the flag is read once more.
    if (store.persist.hasHydrated()) setHasHydrated(true);
    // Returns the function that unsubscribes, which React calls on unmount or when the store
    // changes.
    return store.persist.onFinishHydration(() => setHasHydrated(true));
  }, [store]);
  return hasHydrated;
}
