import { isAvailableAsync, requestReview } from "expo-store-review";

/** The system's own prompt to rate the app in its store; browsers have none. */
export const storeReview = { isAvailable: isAvailableAsync, request: requestReview };
