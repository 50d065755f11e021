/*
 * Counts generated answers and sends an Airbridge event when the count reaches 30, 60, 100 or 150.
 * One store holds the running count and the other a flag for each milestone, both persisted under
 * their own storage keys. `countGeneratedAnswer` reads them through `getState()`, so it can run
 * outside rendering and subscribes no component to either store.
 */
import { create } from "zustand";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import type { EventProperties } from "@/services/analytics/Analytics";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type GenerateDoneCountState = {
  generateDoneCount: number;
  getGenerateDoneCount: () => number;
  incrementGenerateDoneCount: () => void;
};

/** The number of answers on this device, up to the last milestone. */
const useGenerateDoneCountStore = create<GenerateDoneCountState>()(
  typedPersist(
    (set, get) => ({
      generateDoneCount: 0,
      getGenerateDoneCount: () => get().generateDoneCount,
      incrementGenerateDoneCount: () => set({ generateDoneCount: get().generateDoneCount + 1 }),
    }),
    { name: STORAGE_KEY.GENERATE_DONE_COUNT },
  ),
);

type GenerateDoneSuperState = {
  generateDoneMilestones: Record<string, boolean>;
  isGenerateDoneMilestoneAchieved: (key: string) => boolean;
  setGenerateDoneMilestone: (key: string, value: boolean) => void;
};

/** The logged milestones. */
const useGenerateDoneSuperStore = create<GenerateDoneSuperState>()(
  typedPersist(
    (set, get) => ({
      generateDoneMilestones: {},
      isGenerateDoneMilestoneAchieved: (key) => get().generateDoneMilestones[key] ?? false,
      setGenerateDoneMilestone: (key, value) =>
        set({ generateDoneMilestones: { ...get().generateDoneMilestones, [key]: value } }),
    }),
    { name: STORAGE_KEY.GENERATE_DONE_SUPER },
  ),
);

const MILESTONES = [30, 60, 100, 150];
const LAST_MILESTONE = 150;

function countGeneratedAnswer(properties: EventProperties) {
  const { getGenerateDoneCount, incrementGenerateDoneCount } = useGenerateDoneCountStore.getState();
  const { isGenerateDoneMilestoneAchieved, setGenerateDoneMilestone } = useGenerateDoneSuperStore.getState();
  const count = getGenerateDoneCount() + 1;
  // With 149 stored, count is 150 and goes on; with 150 stored it is 151 and nothing is written,
  // so the stored count stops at 150.
  if (count > LAST_MILESTONE) return;
  incrementGenerateDoneCount();
  const key = String(count);
  // A count of 31 ends here, since it isn't in the list. The flag matters when a count is reached
  // again, for example if the stored count was lost but the flags were kept.
  if (!MILESTONES.includes(count) || isGenerateDoneMilestoneAchieved(key)) return;
  // The flag is set before the event goes out, so an exception in `trackEvent` can't make the same
  // milestone count as new later.
  setGenerateDoneMilestone(key, true);
  AirbridgeController.trackEvent(`generate_done_super_${key}`, undefined, properties);
}

/** Counts answers and logs each milestone once. */
export const useGenerateDoneSuper = () => countGeneratedAnswer;
