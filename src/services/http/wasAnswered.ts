import { NetworkError } from "./NetworkError";

/** Whether the server has refused a write. After any other failure it may have done it, and only the answer been lost. */
export const wasAnswered = (error: unknown): boolean =>
  error instanceof NetworkError && error.metadata.statusCode !== undefined && error.metadata.statusCode < 500;
