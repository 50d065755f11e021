/*
 * Keeps a persisted counter that starts at 0 and grows by one per call. The store sets no upper
 * limit itself: `countGeneratedAnswer` stops calling it after 150.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type GenerateDoneCountState = {
  generateDoneCount: number;
  getGenerateDoneCount: () => number;
  incrementGenerateDoneCount: () => void;
};

/** How many answers this installation has received, up to the last milestone. */
export const useGenerateDoneCountStore = create<GenerateDoneCountState>()(
  typedPersist(
    (set, get) => ({
      generateDoneCount: 0,
      // Reads through `get()`, so a function taken from an older snapshot still returns the latest
      // count.
      getGenerateDoneCount: () => get().generateDoneCount,
      incrementGenerateDoneCount: () => set({ generateDoneCount: get().generateDoneCount + 1 }),
    }),
    { name: STORAGE_KEY.GENERATE_DONE_COUNT },
  ),
);
