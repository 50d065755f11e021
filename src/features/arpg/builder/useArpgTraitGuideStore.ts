/*
 * Keeps a persisted flag that blocks the trait guide; it is false until set.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

/**
 * The flag is negative: true means the guide is blocked, not shown.
 */
type GuideState = { isTraitGuideBlocked: boolean; setTraitGuideBlocked: (isBlocked: boolean) => void };

export const useArpgTraitGuideStore = create<GuideState>()(
  typedPersist(
    (set) => ({
      isTraitGuideBlocked: false,
      setTraitGuideBlocked: (isTraitGuideBlocked) => set({ isTraitGuideBlocked }),
    }),
    { name: STORAGE_KEY.ARPG_TRAIT_GUIDE_BLOCKED },
  ),
);
