import dayjs from "dayjs";
import { create } from "zustand";
import { storeReview } from "@/platform/storeReview";
import { STORAGE_KEY } from "./storage/STORAGE_KEY";
import { typedPersist } from "./storage/typedPersist";

type InAppReviewState = {
  /** ISO date in UTC. */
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

/** Asks for a store review at most once a month. */
async function requestInAppReview(): Promise<void> {
  const { lastRequestedDate, updateLastRequestedDate } = useInAppReviewStore.getState();
  try {
    if (!(await storeReview.isAvailable())) return;
    if (lastRequestedDate && dayjs().isBefore(dayjs(lastRequestedDate).add(1, "month"))) return;
    await storeReview.request();
    updateLastRequestedDate();
  } catch {
    // The date isn't updated, so the next call tries again.
  }
}

export const useRequestInAppReview = () => requestInAppReview;
