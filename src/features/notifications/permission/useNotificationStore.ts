/*
 * Holds the last known push permission, how often it was requested and whether a request is
 * running. Part of it is persisted, so a restored hasPermission can be out of date until
 * setHasPermission runs and turns hasChecked on.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type NotificationState = {
  /** What the system last said. */
  hasPermission: boolean;
  /** Since the app started. */
  hasChecked: boolean;
  requestedCount: number;
  isRequesting: boolean;
  increaseRequestCount: () => void;
  setHasPermission: (hasPermission: boolean) => void;
  setIsRequesting: (isRequesting: boolean) => void;
};

/** Whether this installation may show pushes, whoever is signed in. */
export const useNotificationStore = create<NotificationState>()(
  typedPersist(
    (set) => ({
      hasPermission: false,
      hasChecked: false,
      requestedCount: 0,
      isRequesting: false,
      increaseRequestCount: () => set(({ requestedCount }) => ({ requestedCount: requestedCount + 1 })),
      setHasPermission: (hasPermission) => set({ hasPermission, hasChecked: true }),
      setIsRequesting: (isRequesting) => set({ isRequesting }),
    }),
    {
      name: STORAGE_KEY.NOTIFICATION,
      // Only what must outlast a restart is stored; the two other flags describe the current run
      // and begin as false.
      partialize: ({ hasPermission, requestedCount }) => ({ hasPermission, requestedCount }),
    },
  ),
);
