import { isPassingFailure } from "@/services/http/errors";

const MOST_RETRIES = 3;

/** For queries that a screen can't do without. */
export const retryUnlessRefused = (failureCount: number, error: Error): boolean =>
  isPassingFailure(error) && failureCount < MOST_RETRIES;
