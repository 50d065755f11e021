import { wasAnswered } from "@/services/http/wasAnswered";

const MOST_RETRIES = 3;

/** For queries that try again: an answer that says no stays no. */
export const retryUnlessRefused = (failureCount: number, error: Error): boolean =>
  !wasAnswered(error) && failureCount < MOST_RETRIES;
