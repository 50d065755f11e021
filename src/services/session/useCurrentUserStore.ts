/*
 * Holds the signed-in user in memory for the running app, and separately a copy in storage that
 * outlasts it. Neither updates the other: the store is null at each start until a user is set, and
 * clearing it leaves the stored copy in place.
 */
import { create } from "zustand";
import type { CurrentUser } from "@/features/session/records";
import { jsonParseSafely } from "@/lib/value";
import { kvStorageForStores } from "@/services/storage/storages";

type CurrentUserState = {
  currentUser: CurrentUser | null;
  setCurrentUser: (user: CurrentUser) => void;
  clearCurrentUser: () => void;
};

/** The signed-in user, or null for guests. */
export const useCurrentUserStore = create<CurrentUserState>()((set) => ({
  currentUser: null,
  // Replaces the whole user; fields of the previous one aren't merged in.
  setCurrentUser: (currentUser) => set({ currentUser }),
  clearCurrentUser: () => set({ currentUser: null }),
}));

const KEY = "last-user";

/** The last signed-in user, for starting the app offline. */
export const savedUser = {
  get: () => jsonParseSafely<CurrentUser | null>(kvStorageForStores.getItem(KEY), null),
  set: (user: CurrentUser) => kvStorageForStores.setItem(KEY, JSON.stringify(user)),
  delete: () => kvStorageForStores.removeItem(KEY),
};
