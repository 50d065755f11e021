/*
 * Keeps the time of the last review request in persisted storage, null until there is one. Call
 * `updateLastRequestedDate` after a request has succeeded, because the date holds back the next
 * one.
 */
import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type InAppReviewState = {
  /** In UTC, as "2026-11-21T13:40:00.000Z". */
  lastRequestedDate: string | null;
  updateLastRequestedDate: () => void;
};

export const useInAppReviewStore = create<InAppReviewState>()(
  typedPersist(
    (set) => ({
      lastRequestedDate: null,
      updateLastRequestedDate: () => set({ lastRequestedDate: new Date().toISOString() }),
    }),
    { name: STORAGE_KEY.IN_APP_REVIEW },
  ),
);
