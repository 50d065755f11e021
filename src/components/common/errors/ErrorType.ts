/** The kinds of failure that a reader is told apart. */
export const ErrorType = {
  DEFAULT_ERROR: "DEFAULT_ERROR",
  NETWORK_ERROR: "NETWORK_ERROR",
  SERVER_ERROR_404: "SERVER_ERROR_404",
  SERVER_ERROR_500: "SERVER_ERROR_500",
} as const;

export type ErrorType = keyof typeof ErrorType;
