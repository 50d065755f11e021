import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type GuideState = { isRerollGuideBlocked: boolean; setRerollGuideBlocked: (isBlocked: boolean) => void };

/** Whether this device has had another picture drawn for an answer that had one. */
export const useRerollSituationImageGuideStore = create<GuideState>()(
  typedPersist(
    (set) => ({
      isRerollGuideBlocked: false,
      setRerollGuideBlocked: (isRerollGuideBlocked) => set({ isRerollGuideBlocked }),
    }),
    { name: STORAGE_KEY.REROLL_SITUATION_IMAGE_GUIDE_BLOCKED },
  ),
);
