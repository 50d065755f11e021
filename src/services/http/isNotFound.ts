import { NetworkError } from "./NetworkError";

/** Whether the server itself says that there is no such thing; any other failure leaves that open. */
export const isNotFound = (error: unknown) =>
  error instanceof NetworkError && error.metadata.statusCode === 404;
