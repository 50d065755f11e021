import { NetworkError } from "./NetworkError";

/** They speak of the session or of the way to the service, not of the write. */
const SAY_NOTHING = [401, 408, 429];

/**
 * Whether the service itself has refused a write, which it does with a reason. After any other failure it may have done
 * it, and only the answer been lost.
 */
export function wasAnswered(error: unknown): error is NetworkError {
  if (!(error instanceof NetworkError)) return false;
  const { statusCode = 500, response } = error.metadata;
  return statusCode < 500 && !SAY_NOTHING.includes(statusCode) && Boolean(response?.message);
}
