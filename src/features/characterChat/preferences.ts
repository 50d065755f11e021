/*
 * Keeps a reader's character chat choices in four separate stores, each persisted under a storage
 * key of its own. Components read a flag and call the setter beside it; the stores do not depend
 * on each other. The values given in each creator are the starting state when nothing has been
 * stored.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

/**
 * The storage key speaks of hiding, but the stored flag means visible: true shows images, and that
 * is the default.
 */
type ImageSettingsState = { isImageVisible: boolean; setIsImageVisible: (isVisible: boolean) => void };

/** Whether character chats show images. */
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
  /** The cost of answers has been confirmed or declined. */
  hasSeenPebbitDialog: boolean;
  /** Continuing by pulling the list has been confirmed. */
  hasSeenPullToGenerateModal: boolean;
  /**
   * These two setters take no argument and only turn their flag on; nothing in this store turns it
   * off again.
   */
  setHasSeenPebbitDialog: () => void;
  setHasSeenPullToGenerateModal: () => void;
};

/** Confirmations on this device. */
export const useCharacterChatStore = create<CharacterChatState>()(
  typedPersist(
    (set) => ({
      hasSeenPebbitDialog: false,
      hasSeenPullToGenerateModal: false,
      // Zustand merges the given object into the state, so the other flag and the setters stay as
      // they are.
      setHasSeenPebbitDialog: () => set({ hasSeenPebbitDialog: true }),
      setHasSeenPullToGenerateModal: () => set({ hasSeenPullToGenerateModal: true }),
    }),
    { name: STORAGE_KEY.CHARACTER_CHAT },
  ),
);

type GenerateGuideState = {
  isGenerateGuideBlocked: boolean;
  /**
   * Takes the new value, so unlike the confirmations above this flag can be set back to false.
   */
  setGenerateGuideBlocked: (isBlocked: boolean) => void;
};

/** Whether the user has generated an image. */
export const useGenerateSituationImageGuideStore = create<GenerateGuideState>()(
  typedPersist(
    (set) => ({
      isGenerateGuideBlocked: false,
      setGenerateGuideBlocked: (isGenerateGuideBlocked) => set({ isGenerateGuideBlocked }),
    }),
    { name: STORAGE_KEY.GENERATE_SITUATION_IMAGE_GUIDE_BLOCKED },
  ),
);

/**
 * Kept apart from the generation guide, with its own key, so blocking one guide leaves the other
 * as it is.
 */
type RerollGuideState = {
  isRerollGuideBlocked: boolean;
  setRerollGuideBlocked: (isBlocked: boolean) => void;
};

/** Whether the user has regenerated an image. */
export const useRerollSituationImageGuideStore = create<RerollGuideState>()(
  typedPersist(
    (set) => ({
      isRerollGuideBlocked: false,
      setRerollGuideBlocked: (isRerollGuideBlocked) => set({ isRerollGuideBlocked }),
    }),
    { name: STORAGE_KEY.REROLL_SITUATION_IMAGE_GUIDE_BLOCKED },
  ),
);
