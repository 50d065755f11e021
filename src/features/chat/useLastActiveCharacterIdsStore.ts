/*
 * Keeps a short list of distinct ids, the latest in front, and passes it through `typedPersist`.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type LastActiveCharacterIdsState = {
  characterIds: string[];
  recordCharacterId: (id: string) => void;
  getCharacterIds: () => string[];
  clearCharacterIds: () => void;
};

const MAX_IDS = 3;

/** The stories and characters that answered last, newest first. */
export const useLastActiveCharacterIdsStore = create<LastActiveCharacterIdsState>()(
  typedPersist(
    (set, get) => ({
      characterIds: [],
      recordCharacterId(id) {
        if (!id) return;
        // A known id moves to the front instead of appearing twice: with a, b, c stored, recording
        // b gives b, a, c, while a new d gives d, a, b and drops c.
        const others = get().characterIds.filter((other) => other !== id);
        set({ characterIds: [id, ...others].slice(0, MAX_IDS) });
      },
      // Returns a copy, so a caller that sorts or changes it leaves the state alone.
      getCharacterIds: () => [...get().characterIds],
      clearCharacterIds: () => set({ characterIds: [] }),
    }),
    { name: STORAGE_KEY.LAST_ACTIVE_CHARACTER_IDS },
  ),
);
