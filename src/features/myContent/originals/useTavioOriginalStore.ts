/*
 * Remembers, under a storage key, which account ids have been shown the originals information, so
 * each account on a shared device is tracked apart.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type TavioOriginalState = {
  shownIds: string[];
  isShown: (zorliUid: string) => boolean;
  setIsShown: (zorliUid: string) => void;
};

/** Accounts on this device that the originals programme was explained to. */
export const useTavioOriginalStore = create<TavioOriginalState>()(
  typedPersist(
    (set, get) => ({
      shownIds: [],
      isShown: (zorliUid) => get().shownIds.includes(zorliUid),
      setIsShown(zorliUid) {
        // An id already in the list changes nothing; a new one is added in a fresh array.
        if (!get().isShown(zorliUid)) set({ shownIds: [...get().shownIds, zorliUid] });
      },
    }),
    { name: STORAGE_KEY.TAVIO_ORIGINAL_INFO_SHOWN },
  ),
);
