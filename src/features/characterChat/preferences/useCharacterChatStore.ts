import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type CharacterChatState = {
  /** Whether answers that cost pebbits may come was asked, and answered. */
  hasSeenPebbitDialog: boolean;
  /** Pulling the list may let the character go on. */
  hasSeenPullToGenerateModal: boolean;
  setHasSeenPebbitDialog: () => void;
  setHasSeenPullToGenerateModal: () => void;
};

/** What this installation's reader has agreed to in character chats. */
export const useCharacterChatStore = create<CharacterChatState>()(
  typedPersist(
    (set) => ({
      hasSeenPebbitDialog: false,
      hasSeenPullToGenerateModal: false,
      setHasSeenPebbitDialog: () => set({ hasSeenPebbitDialog: true }),
      setHasSeenPullToGenerateModal: () => set({ hasSeenPullToGenerateModal: true }),
    }),
    { name: STORAGE_KEY.CHARACTER_CHAT },
  ),
);
