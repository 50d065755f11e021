import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ImageSettingsState = { isImageVisible: boolean; setIsImageVisible: (isVisible: boolean) => void };

/** Whether chats with characters show pictures. */
export const useCharacterChatImageSettingsStore = create<ImageSettingsState>()(
  typedPersist(
    (set) => ({
      isImageVisible: true,
      setIsImageVisible: (isImageVisible) => set({ isImageVisible }),
    }),
    { name: STORAGE_KEY.CHARACTER_CHAT_ROOM_HIDE_IMAGE },
  ),
);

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

type GenerateSituationImageGuideStoreGuideState = {
  isGenerateGuideBlocked: boolean;
  setGenerateGuideBlocked: (isBlocked: boolean) => void;
};

/** Whether this device has had a first picture drawn for an answer. */
export const useGenerateSituationImageGuideStore = create<GenerateSituationImageGuideStoreGuideState>()(
  typedPersist(
    (set) => ({
      isGenerateGuideBlocked: false,
      setGenerateGuideBlocked: (isGenerateGuideBlocked) => set({ isGenerateGuideBlocked }),
    }),
    { name: STORAGE_KEY.GENERATE_SITUATION_IMAGE_GUIDE_BLOCKED },
  ),
);

type RerollSituationImageGuideStoreGuideState = {
  isRerollGuideBlocked: boolean;
  setRerollGuideBlocked: (isBlocked: boolean) => void;
};

/** Whether this device has had another picture drawn for an answer that had one. */
export const useRerollSituationImageGuideStore = create<RerollSituationImageGuideStoreGuideState>()(
  typedPersist(
    (set) => ({
      isRerollGuideBlocked: false,
      setRerollGuideBlocked: (isRerollGuideBlocked) => set({ isRerollGuideBlocked }),
    }),
    { name: STORAGE_KEY.REROLL_SITUATION_IMAGE_GUIDE_BLOCKED },
  ),
);
