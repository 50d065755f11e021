import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ServiceErrorAlertState = { blockedIds: string[]; addBlockedId: (id: string) => void };

/** The announcements that were closed on this device. */
export const useServiceErrorAlertStore = create<ServiceErrorAlertState>()(
  typedPersist(
    (set) => ({
      blockedIds: [],
      addBlockedId: (id) =>
        set(({ blockedIds }) => (blockedIds.includes(id) ? {} : { blockedIds: [...blockedIds, id] })),
    }),
    { name: STORAGE_KEY.SERVICE_ERROR_ALERT_BLOCKED_IDS },
  ),
);
