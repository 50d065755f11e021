/*
 * Defines the errors of the HTTP layer and the checks by which callers choose a reaction.
 * NetworkError copies the status and body out of an axios error into metadata. Some checks take
 * the raw axios error, others go by the metadata, and isTransientError handles both.
 */
import { AxiosError, isAxiosError, isCancel } from "axios";
import { isObject } from "@/lib/value";

export type ErrorBody = {
  message?: string;
  statusCode?: number;
  userMessage?: string;
  code?: string;
  data?: { code?: string };
};

/** Thrown by all HTTP services for error responses. */
export class NetworkError extends Error {
  readonly userMessage: string;
  readonly metadata: { statusCode: number | undefined; response: ErrorBody | undefined };

  /** Private, so that logs don't contain the request's token. */
  readonly #cause: AxiosError;

  constructor(cause: AxiosError) {
    // The cast checks nothing: the body is whatever the server sent, or undefined without a
    // response.
    const body = cause.response?.data as ErrorBody | undefined;
    super(`Request failed with status code ${cause.response?.status ?? "none"}`);
    this.#cause = cause;
    this.name = "NetworkError";
    this.userMessage = body?.userMessage ?? "";
    this.metadata = { statusCode: cause.response?.status, response: body };
  }

  getCause(): AxiosError {
    return this.#cause;
  }
}

/**
 * retryUnauthorizedError answers this and RefreshTokenNotFoundError with the original network
 * error; other refresh failures are passed on as they are.
 */
export class RefreshTokenExpiredError extends Error {
  override readonly name = "RefreshTokenExpiredError";
}

export class RefreshTokenNotFoundError extends Error {
  override readonly name = "RefreshTokenNotFoundError";
}

/**
 * A 401 whose body has the code "X" gives "NetworkError 401 (X)"; a code at the top of the body
 * wins over one in its data.
 */
export function stringifyNetworkError({ metadata }: NetworkError): string {
  const code = metadata.response?.code ?? metadata.response?.data?.code;
  return `NetworkError ${metadata.statusCode ?? "without response"}${code ? ` (${code})` : ""}`;
}

type ApiError = { userMessage?: string; metadata: { statusCode?: number; response?: ErrorBody } };

/**
 * Cancelled requests count here as well, although isTransientError excludes a cancelled axios
 * error.
 */
const CONNECTION_CODES: (string | undefined)[] = [
  AxiosError.ECONNABORTED,
  AxiosError.ETIMEDOUT,
  AxiosError.ERR_CANCELED,
  AxiosError.ERR_NETWORK,
  "ECONNREFUSED",
];

export const isNetworkConnectionError = (error: unknown): error is AxiosError =>
  isAxiosError(error) && CONNECTION_CODES.includes(error.code);

/**
 * Works on the raw axios error; a NetworkError doesn't match, even with status 401.
 */
export const isUnauthorizedError = (error: unknown): error is AxiosError =>
  isAxiosError(error) && error.response?.status === 401;

/**
 * Goes by shape instead of class, so a plain object with metadata passes too.
 */
export function isApiError(error: unknown): error is ApiError {
  if (!isObject(error) || error === null || !("metadata" in error)) return false;
  const { metadata } = error;
  return isObject(metadata) && metadata !== null && "statusCode" in metadata;
}

/** No response or a server error: a retry may succeed. */
export function isTransientError(error: unknown): boolean {
  // A missing response counts as 500: 503 or no answer gives true, 404 gives false.
  if (isAxiosError(error)) return !isCancel(error) && (error.response?.status ?? 500) >= 500;
  return isApiError(error) && (error.metadata.statusCode ?? 500) >= 500;
}

export function getErrorUserMessage(error: unknown): string | undefined {
  if (!isApiError(error)) return undefined;
  // Uses || because NetworkError stores a missing userMessage as an empty string, which ?? would
  // return.
  return error.userMessage || error.metadata.response?.message;
}

/** The search responds with 400 to forbidden words. */
export function isSensitiveContentError(error: unknown): boolean {
  if (!isApiError(error)) return false;
  return error.metadata.statusCode === 400 || error.metadata.response?.statusCode === 400;
}

const RESPONSE_KEYS = ["config", "status", "headers", "data"];

/**
 * Tells a full axios response from whatever else an interceptor may have returned, such as the
 * bare body.
 */
export function isHttpResponse(value: unknown): value is { data: unknown } {
  return isObject(value) && value !== null && RESPONSE_KEYS.every((key) => key in value);
}

export const isNotFound = (error: unknown) => isApiError(error) && error.metadata.statusCode === 404;
