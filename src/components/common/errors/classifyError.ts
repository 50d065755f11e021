/*
 * Sorts errors into the four kinds the error screen knows, and turns errors into log entries.
 * Classification looks for connection failures first and for an HTTP status second.
 */
import { isAxiosError } from "axios";
import { isNetworkConnectionError, NetworkError } from "@/services/http/errors";

export const ErrorType = {
  DEFAULT_ERROR: "DEFAULT_ERROR",
  NETWORK_ERROR: "NETWORK_ERROR",
  SERVER_ERROR_404: "SERVER_ERROR_404",
  SERVER_ERROR_500: "SERVER_ERROR_500",
} as const;

export type ErrorType = keyof typeof ErrorType;

/**
 * Takes the status from the error's own fields where its class has them, otherwise from the
 * message: "Request failed with status code 503" gives 503.
 */
function getStatusCode(error: unknown): number | undefined {
  if (isAxiosError(error)) return error.response?.status;
  if (error instanceof NetworkError) return error.metadata.statusCode;
  const [, digits] = /status code (\d+)/i.exec(error instanceof Error ? error.message : "") ?? [];
  return digits ? Number(digits) : undefined;
}

/** On the web a screen's code comes over the network, too. */
const isMissingCode = (error: unknown) => error instanceof Error && error.name === "AsyncRequireError";

export function classifyError(error: unknown): ErrorType {
  if (isNetworkConnectionError(error) || isMissingCode(error)) return ErrorType.NETWORK_ERROR;
  // With 0 for an unknown status, none of the ranges below match.
  const status = getStatusCode(error) ?? 0;
  if (status === 404) return ErrorType.SERVER_ERROR_404;
  if (status >= 500 && status < 600) return ErrorType.SERVER_ERROR_500;
  if (status >= 400 && status < 500) return ErrorType.DEFAULT_ERROR;
  // A NetworkError that has no status from 400 to 599 counts as a connection problem, for example
  // one with 302.
  return error instanceof NetworkError ? ErrorType.NETWORK_ERROR : ErrorType.DEFAULT_ERROR;
}

const isPlain = (value: unknown) => ["string", "number", "boolean"].includes(typeof value);

/** An error as a log entry, without the token in its headers and the user's text in its body and query. */
export function serializeError(error: Error): Record<string, unknown> {
  // Read by name, because Object.entries skips fields that aren't enumerable, as message and stack
  // usually are.
  const { message, name, stack } = error;
  if (isAxiosError(error)) {
    const { code, config, response } = error;
    const { baseURL, method, url } = config ?? {};
    return {
      message,
      name,
      stack,
      isAxiosError: true,
      code,
      config: { baseURL, method, url: url?.split("?")[0] },
      response: response ? { status: response.status, statusText: response.statusText } : null,
    };
  }
  // Nested objects are dropped here, such as the metadata of a NetworkError.
  const own = Object.entries(error).filter(([, value]) => isPlain(value));
  return { ...Object.fromEntries(own), message, name, stack };
}
