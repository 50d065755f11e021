import { NetworkError } from "@/services/http/NetworkError";

/** Services refuse with it what the balance doesn't pay for. */
export const SHORT_OF_PEBBITS = 402;

export const isShortOfPebbits = (error: unknown) =>
  error instanceof NetworkError && error.metadata.statusCode === SHORT_OF_PEBBITS;
