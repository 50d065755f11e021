import dayjs from "dayjs";
import { create } from "zustand";
import { storeReview } from "@/platform/storeReview";
import { STORAGE_KEY } from "./storage/STORAGE_KEY";
import { typedPersist } from "./storage/typedPersist";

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

/** Asks for a review in the store, once a month at most. */
async function requestInAppReview(): Promise<void> {
  const { lastRequestedDate, updateLastRequestedDate } = useInAppReviewStore.getState();
  try {
    if (!(await storeReview.isAvailable())) return;
    if (lastRequestedDate && dayjs().isBefore(dayjs(lastRequestedDate).add(1, "month"))) return;
    await storeReview.request();
    updateLastRequestedDate();
  } catch {
    // The next happy moment may try again.
  }
}

export const useRequestInAppReview = () => requestInAppReview;
