/*
 * Holds one persisted boolean that tells whether the content warning is blocked. It starts at
 * false, and the setter can turn it on or off; typedPersist stores it under its own key.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type WarningState = {
  isContentsWarningBlocked: boolean;
  setContentsWarningBlocked: (isBlocked: boolean) => void;
};

/** Whether the content warning was shown on this device. */
export const useArpgContentsWarningStore = create<WarningState>()(
  typedPersist(
    (set) => ({
      isContentsWarningBlocked: false,
      setContentsWarningBlocked: (isContentsWarningBlocked) => set({ isContentsWarningBlocked }),
    }),
    { name: STORAGE_KEY.ARPG_CONTENTS_WARNING_BLOCKED },
  ),
);
