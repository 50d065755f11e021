import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type GuideState = { isGenerateGuideBlocked: boolean; setGenerateGuideBlocked: (isBlocked: boolean) => void };

/** Whether this device has had a first picture drawn for an answer. */
export const useGenerateSituationImageGuideStore = create<GuideState>()(
  typedPersist(
    (set) => ({
      isGenerateGuideBlocked: false,
      setGenerateGuideBlocked: (isGenerateGuideBlocked) => set({ isGenerateGuideBlocked }),
    }),
    { name: STORAGE_KEY.GENERATE_SITUATION_IMAGE_GUIDE_BLOCKED },
  ),
);
