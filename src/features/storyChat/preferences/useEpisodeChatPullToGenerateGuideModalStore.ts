import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type PullToGenerateGuideModalState = {
  isConfirmed: boolean;
  setPullToGenerateGuideModal: (isConfirmed: boolean) => void;
};

/** The reader knows that pulling a story chat up lets it go on, and costs pebbits. */
export const useEpisodeChatPullToGenerateGuideModalStore = create<PullToGenerateGuideModalState>()(
  typedPersist(
    (set) => ({
      isConfirmed: false,
      setPullToGenerateGuideModal: (isConfirmed) => set({ isConfirmed }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT_PULL_TO_GENERATE_GUIDE_MODAL },
  ),
);
