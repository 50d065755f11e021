/*
 * Holds one persisted boolean that tells whether the intervention guide is blocked. It starts at
 * false until the setter or a stored value changes it; typedPersist stores it under its own key.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type GuideState = {
  isInterveneGuideBlocked: boolean;
  setInterveneGuideBlocked: (isBlocked: boolean) => void;
};

/** Whether the intervention guide was shown on this device. */
export const useArpgInterveneGuideStore = create<GuideState>()(
  typedPersist(
    (set) => ({
      isInterveneGuideBlocked: false,
      setInterveneGuideBlocked: (isInterveneGuideBlocked) => set({ isInterveneGuideBlocked }),
    }),
    { name: STORAGE_KEY.ARPG_INTERVENE_GUIDE_BLOCKED },
  ),
);
