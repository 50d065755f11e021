import { AxiosError, isAxiosError, isCancel } from "axios";
import { isObject } from "@/lib/value";

export type ErrorBody = {
  message?: string;
  statusCode?: number;
  userMessage?: string;
  code?: string;
  data?: { code?: string };
};

/** What every HTTP service throws for an answer that is not a success. */
export class NetworkError extends Error {
  readonly userMessage: string;
  readonly metadata: { statusCode: number | undefined; response: ErrorBody | undefined };

  /** Hidden from logs: it holds the request with its token. */
  readonly #failure: AxiosError;

  constructor(failure: AxiosError) {
    const body = failure.response?.data as ErrorBody | undefined;
    super(`Request failed with status code ${failure.response?.status ?? "none"}`);
    this.#failure = failure;
    this.name = "NetworkError";
    this.userMessage = body?.userMessage ?? "";
    this.metadata = { statusCode: failure.response?.status, response: body };
  }

  getFailure(): AxiosError {
    return this.#failure;
  }
}

export class RefreshTokenExpiredError extends Error {
  override readonly name = "RefreshTokenExpiredError";
}

export class RefreshTokenNotFoundError extends Error {
  override readonly name = "RefreshTokenNotFoundError";
}

export function stringifyNetworkError({ metadata }: NetworkError): string {
  const code = metadata.response?.code ?? metadata.response?.data?.code;
  return `NetworkError ${metadata.statusCode ?? "without answer"}${code ? ` (${code})` : ""}`;
}

type ApiError = { userMessage?: string; metadata: { statusCode?: number; response?: ErrorBody } };

const CONNECTION_CODES: (string | undefined)[] = [
  AxiosError.ECONNABORTED,
  AxiosError.ETIMEDOUT,
  AxiosError.ERR_CANCELED,
  AxiosError.ERR_NETWORK,
  "ECONNREFUSED",
];

export const isNetworkConnectionError = (error: unknown): error is AxiosError =>
  isAxiosError(error) && CONNECTION_CODES.includes(error.code);

export const isUnauthorizedError = (error: unknown): error is AxiosError =>
  isAxiosError(error) && error.response?.status === 401;

export function isApiError(error: unknown): error is ApiError {
  if (!isObject(error) || error === null || !("metadata" in error)) return false;
  const { metadata } = error;
  return isObject(metadata) && metadata !== null && "statusCode" in metadata;
}

/** No answer, or one that says nothing about the request: the same request may succeed later. */
export function isTransientError(error: unknown): boolean {
  if (isAxiosError(error)) return !isCancel(error) && (error.response?.status ?? 500) >= 500;
  return isApiError(error) && (error.metadata.statusCode ?? 500) >= 500;
}

export function getErrorUserMessage(error: unknown): string | undefined {
  if (!isApiError(error)) return undefined;
  return error.userMessage || error.metadata.response?.message;
}

/** The search answers 400 to words that may not be searched. */
export function isSensitiveContentError(error: unknown): boolean {
  if (!isApiError(error)) return false;
  return error.metadata.statusCode === 400 || error.metadata.response?.statusCode === 400;
}

const RAW_ANSWER_KEYS = ["config", "status", "headers", "data"];

export function isHttpResponse(value: unknown): value is { data: unknown } {
  return isObject(value) && value !== null && RAW_ANSWER_KEYS.every((key) => key in value);
}

export const isNotFound = (error: unknown) => isApiError(error) && error.metadata.statusCode === 404;
