/*
 * Keeps one persisted flag, false until something sets it, so that a confirmation outlasts a
 * restart of the app.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type AutoPlayGuideModalState = {
  isConfirmed: boolean;
  /**
   * Takes the value to store, so a confirmation can also be withdrawn.
   */
  setAutoPlayGuideModal: (isConfirmed: boolean) => void;
};

/** The reader knows that going on without a message costs pebbits. */
export const useEpisodeChatAutoPlayGuideModalStore = create<AutoPlayGuideModalState>()(
  typedPersist(
    (set) => ({
      isConfirmed: false,
      setAutoPlayGuideModal: (isConfirmed) => set({ isConfirmed }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT_AUTO_PLAY_GUIDE_MODAL },
  ),
);
