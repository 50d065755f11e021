import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

/** The layout of story chats: like a book's page, or as bubbles. */
export const EpisodeChatBubbleTheme = { NOVEL: "novel", CHAT: "chat" } as const;
export type EpisodeChatBubbleTheme = (typeof EpisodeChatBubbleTheme)[keyof typeof EpisodeChatBubbleTheme];

type ImageSettingState = { isImageVisible: boolean; setIsImageVisible: (isVisible: boolean) => void };

/** Whether story chats show images. */
export const useEpisodeChatImageSettingStore = create<ImageSettingState>()(
  typedPersist(
    (set) => ({
      isImageVisible: true,
      setIsImageVisible: (isImageVisible) => set({ isImageVisible }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT_IMAGE_VISIBILITY },
  ),
);

export const getEpisodeChatBubbleThemeName = (theme: EpisodeChatBubbleTheme) =>
  theme === EpisodeChatBubbleTheme.CHAT ? "채팅형 UI" : "소설형 UI";

type AutoPlayGuideModalState = {
  isConfirmed: boolean;
  setAutoPlayGuideModal: (isConfirmed: boolean) => void;
};

/** Whether the user has confirmed that continuing without a message costs pebbits. */
export const useEpisodeChatAutoPlayGuideModalStore = create<AutoPlayGuideModalState>()(
  typedPersist(
    (set) => ({
      isConfirmed: false,
      setAutoPlayGuideModal: (isConfirmed) => set({ isConfirmed }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT_AUTO_PLAY_GUIDE_MODAL },
  ),
);

type PullToGenerateGuideModalState = {
  isConfirmed: boolean;
  setPullToGenerateGuideModal: (isConfirmed: boolean) => void;
};

/** Whether the user has confirmed that pulling up the list continues the story, which costs pebbits. */
export const useEpisodeChatPullToGenerateGuideModalStore = create<PullToGenerateGuideModalState>()(
  typedPersist(
    (set) => ({
      isConfirmed: false,
      setPullToGenerateGuideModal: (isConfirmed) => set({ isConfirmed }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT_PULL_TO_GENERATE_GUIDE_MODAL },
  ),
);

type EpisodeChatState = {
  hasSeenGenerateSituationImageGuide: boolean;
  hasSeenRerollSituationImageGuide: boolean;
  hasSeenModelTooltip: boolean;
  setHasSeenGenerateSituationImageGuide: () => void;
  setHasSeenRerollSituationImageGuide: () => void;
  setHasSeenModelTooltip: () => void;
};

/** Guides and tooltips that this device has shown. */
export const useEpisodeChatStore = create<EpisodeChatState>()(
  typedPersist(
    (set) => ({
      hasSeenGenerateSituationImageGuide: false,
      hasSeenRerollSituationImageGuide: false,
      hasSeenModelTooltip: false,
      setHasSeenGenerateSituationImageGuide: () => set({ hasSeenGenerateSituationImageGuide: true }),
      setHasSeenRerollSituationImageGuide: () => set({ hasSeenRerollSituationImageGuide: true }),
      setHasSeenModelTooltip: () => set({ hasSeenModelTooltip: true }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT },
  ),
);
