/*
 * Keeps a persisted map from a milestone's key, such as "30", to whether it was reported. Keys are
 * added as milestones are reached, so the map starts empty.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type GenerateDoneSuperState = {
  generateDoneMilestones: Record<string, boolean>;
  isGenerateDoneMilestoneAchieved: (key: string) => boolean;
  setGenerateDoneMilestone: (key: string, value: boolean) => void;
};

/** The milestones that were reported already. */
export const useGenerateDoneSuperStore = create<GenerateDoneSuperState>()(
  typedPersist(
    (set, get) => ({
      generateDoneMilestones: {},
      // A key that was never set reads as undefined, which becomes false here.
      isGenerateDoneMilestoneAchieved: (key) => get().generateDoneMilestones[key] ?? false,
      // Copies the map instead of changing it, so subscribers see a new object and the other
      // milestones stay.
      setGenerateDoneMilestone: (key, value) =>
        set({ generateDoneMilestones: { ...get().generateDoneMilestones, [key]: value } }),
    }),
    { name: STORAGE_KEY.GENERATE_DONE_SUPER },
  ),
);
