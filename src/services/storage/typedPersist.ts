import type { StateCreator } from "zustand";
import { type PersistOptions, type PersistStorage, persist, type StorageValue } from "zustand/middleware";
import { jsonParseSafely } from "@/lib/value";
import { kvStorageForStores } from "./kvStorageForStores";
import { layChanges } from "./layChanges";
import type { StorageKey } from "./STORAGE_KEY";

type Options<State> = {
  name: StorageKey;
  /** What is saved; all but the operations when absent. */
  partialize?: (state: State) => Partial<State>;
  /** Undoes `partialize`, and leaves to other windows what is theirs. */
  take?: (saved: Partial<State>) => Partial<State>;
  version?: number;
  migrate?: PersistOptions<State, Partial<State>>["migrate"];
};

/** The state's fields, and the entries of those that are records, such as one room's draft among all. */
const LEVELS = 2;

/** A text that can't be read counts as none, so the store starts from its initial state. */
function readSaved<State>(name: string): StorageValue<State> | null {
  const saved = jsonParseSafely<Partial<StorageValue<State>> | null>(kvStorageForStores.getItem(name), null);
  return saved && typeof saved.state === "object" && saved.state ? (saved as StorageValue<State>) : null;
}

/**
 * Makes a store outlive a restart. The browser's other windows save into the same place: each writes only what it
 * has changed itself.
 */
export function typedPersist<State extends object>(
  creator: StateCreator<State, [["zustand/persist", unknown]]>,
  { partialize = (state) => state, take = (saved) => saved, ...options }: Options<State>,
) {
  let initial: State;
  /** What this window has last read or written, as it is saved. */
  let known: Partial<State> = {};

  const storage: PersistStorage<Partial<State>> = {
    getItem(name) {
      const saved = readSaved<Partial<State>>(name);
      if (!saved) return saved;
      const state = take(saved.state);
      known = { ...state, ...partialize({ ...initial, ...state }) };
      return { ...saved, state };
    },
    setItem(name, { state, version }) {
      const saved = readSaved<Partial<State>>(name);
      const merged = saved ? layChanges(known, state, saved.state, LEVELS) : state;
      known = state;
      kvStorageForStores.setItem(name, JSON.stringify({ state: merged, version }));
    },
    removeItem: kvStorageForStores.removeItem,
  };
  const start: typeof creator = (...store) => {
    initial = creator(...store);
    known = partialize(initial);
    return initial;
  };
  return persist<State, [], [], Partial<State>>(start, { ...options, partialize, storage });
}
