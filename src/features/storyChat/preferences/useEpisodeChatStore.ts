/*
 * Keeps three independent flags under one storage key. Each starts as false, and its setter takes
 * no argument and only turns it on, so calling it again changes nothing.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type EpisodeChatState = {
  hasSeenGenerateSituationImageGuide: boolean;
  hasSeenRerollSituationImageGuide: boolean;
  hasSeenModelTooltip: boolean;
  setHasSeenGenerateSituationImageGuide: () => void;
  setHasSeenRerollSituationImageGuide: () => void;
  setHasSeenModelTooltip: () => void;
};

/** What this installation's reader has come to know in story chats. */
export const useEpisodeChatStore = create<EpisodeChatState>()(
  typedPersist(
    (set) => ({
      hasSeenGenerateSituationImageGuide: false,
      hasSeenRerollSituationImageGuide: false,
      hasSeenModelTooltip: false,
      // Only the named flag is passed: zustand merges it into the state, and the other two flags
      // keep their values.
      setHasSeenGenerateSituationImageGuide: () => set({ hasSeenGenerateSituationImageGuide: true }),
      setHasSeenRerollSituationImageGuide: () => set({ hasSeenRerollSituationImageGuide: true }),
      setHasSeenModelTooltip: () => set({ hasSeenModelTooltip: true }),
    }),
    { name: STORAGE_KEY.EPISODE_CHAT },
  ),
);
