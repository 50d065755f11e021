/*
 * Checks what typedPersist restores, by creating the same store more than once over one storage. A
 * new store stands for a restart of the app, because it can know only what an earlier one has
 * saved.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "./STORAGE_KEY";
import { kvStorageForStores } from "./storages";
import { typedPersist } from "./typedPersist";

type State = { kept: number; dropped: number; add: () => void };

const start = () =>
  create<State>()(
    typedPersist(
      (set, get) => ({
        kept: 0,
        dropped: 0,
        add: () => set({ kept: get().kept + 1, dropped: get().dropped + 1 }),
      }),
      { name: STORAGE_KEY.KEYBOARD, partialize: ({ kept }) => ({ kept }) },
    ),
  );

test("the selected fields are restored after a restart", () => {
  start().getState().add();
  const store = start();
  // Expected without waiting: the storage is synchronous, so hydration ends while the store is
  // being created.
  expect(store.persist.hasHydrated()).toBe(true);
  expect(store.getState()).toMatchObject({ kept: 1, dropped: 0 });
});

// The first text is not JSON, the second parses to a number without a state, and the third has a
// state that is null.
test.each(["{oops", "7", '{"state":null}'])("invalid stored text %p leads to the initial state", (text) => {
  kvStorageForStores.setItem(STORAGE_KEY.KEYBOARD, text);
  const store = start();
  expect(store.persist.hasHydrated()).toBe(true);
  expect(store.getState().kept).toBe(0);
});

test("an unknown key returns null", () => {
  expect(kvStorageForStores.getItem(STORAGE_KEY.PARTY_CHAT)).toBeNull();
});
