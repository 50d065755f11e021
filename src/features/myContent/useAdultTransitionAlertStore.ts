import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type AdultTransitionAlertState = {
  blockedCharacterIds: string[] | null;
  addBlockedCharacterId: (id: string) => void;
  isBlocked: (id: string) => boolean;
  clearBlockedCharacterIds: () => void;
};

/** Stories whose notice of a change to adult content was dismissed. */
export const useAdultTransitionAlertStore = create<AdultTransitionAlertState>()(
  typedPersist(
    (set, get) => ({
      blockedCharacterIds: null,
      addBlockedCharacterId(id) {
        if (!get().isBlocked(id)) set({ blockedCharacterIds: [...(get().blockedCharacterIds ?? []), id] });
      },
      isBlocked: (id) => get().blockedCharacterIds?.includes(id) ?? false,
      clearBlockedCharacterIds: () => set({ blockedCharacterIds: null }),
    }),
    { name: STORAGE_KEY.ADULT_TRANSITION_ALERT },
  ),
);
