import dayjs from "dayjs";
import { storeReview } from "@/platform/storeReview";
import { useInAppReviewStore } from "./useInAppReviewStore";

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
