/*
 * Remembers in persisted storage which announcements were closed. Ids are added and not removed,
 * and each is kept once.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ServiceErrorAlertState = {
  blockedIds: string[];
  addBlockedId: (id: string) => void;
  isIdBlocked: (id: string) => boolean;
};

/** The announcements that were closed on this device. */
export const useServiceErrorAlertStore = create<ServiceErrorAlertState>()(
  typedPersist(
    (set, get) => ({
      blockedIds: [],
      addBlockedId(id) {
        // Builds a new array because subscribers compare by reference. Closing an id again leaves
        // the state untouched.
        if (!get().isIdBlocked(id)) set({ blockedIds: [...get().blockedIds, id] });
      },
      isIdBlocked: (id) => get().blockedIds.includes(id),
    }),
    { name: STORAGE_KEY.SERVICE_ERROR_ALERT_BLOCKED_IDS },
  ),
);
