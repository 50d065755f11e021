import { isTransientError } from "@/services/http/errors";

const MAX_RETRIES = 3;

/** `retry` option for essential queries. */
export const retryTransientErrors = (failureCount: number, error: Error): boolean =>
  isTransientError(error) && failureCount < MAX_RETRIES;

/** `throwOnError` option: only a failed first load shows the error boundary. A failed refetch keeps the data. */
export const throwWithoutData = (_error: Error, query: { state: { data?: unknown } }) =>
  query.state.data === undefined;
