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

test("the chosen fields outlive a restart", () => {
  start().getState().add();
  const store = start();
  expect(store.persist.hasHydrated()).toBe(true);
  expect(store.getState()).toMatchObject({ kept: 1, dropped: 0 });
});

test.each(["{oops", "7", '{"state":null}'])("a saved text %p starts from the initial state", (text) => {
  kvStorageForStores.setItem(STORAGE_KEY.KEYBOARD, text);
  const store = start();
  expect(store.persist.hasHydrated()).toBe(true);
  expect(store.getState().kept).toBe(0);
});

test("a key never written gives nothing", () => {
  expect(kvStorageForStores.getItem(STORAGE_KEY.PARTY_CHAT)).toBeNull();
});
