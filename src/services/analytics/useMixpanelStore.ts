/*
 * Keeps one flag through typedPersist under its own storage key. It starts as false, and its only
 * setter turns it to true.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type MixpanelState = {
  hasOpenedAppOnce: boolean;
  setHasOpenedAppOnce: () => void;
};

/** Whether this installation has been opened before. */
export const useMixpanelStore = create<MixpanelState>()(
  typedPersist(
    (set) => ({
      hasOpenedAppOnce: false,
      setHasOpenedAppOnce: () => set({ hasOpenedAppOnce: true }),
    }),
    { name: STORAGE_KEY.MIXPANEL },
  ),
);
