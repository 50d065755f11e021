import { isAvailableAsync, requestReview } from "expo-store-review";

/** The system's prompt to rate the app. Not available in browsers. */
export const storeReview = { isAvailable: isAvailableAsync, request: requestReview };
