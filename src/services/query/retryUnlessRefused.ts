import { NetworkError } from "@/services/http/NetworkError";

const MOST_RETRIES = 3;

/** For queries that try again: an answer that says no stays no. */
export function retryUnlessRefused(failureCount: number, error: Error): boolean {
  const statusCode = error instanceof NetworkError ? error.metadata.statusCode : undefined;
  const isRefused = statusCode !== undefined && statusCode < 500 && statusCode !== 401;
  return !isRefused && failureCount < MOST_RETRIES;
}
