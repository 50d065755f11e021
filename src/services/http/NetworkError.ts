/*
 * Defines the errors of the HTTP layer and their text for logs. `NetworkError` copies the status
 * and body out of the Axios error, so that callers needn't touch the original.
 */
import type { AxiosError } from "axios";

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
    // Empty if there was no answer or the body has no text for the user.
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
  // The code may lie at the top of the body or inside `data`; the top one wins. Status 404 with
  // code "X" gives "NetworkError 404 (X)".
  const code = metadata.response?.code ?? metadata.response?.data?.code;
  return `NetworkError ${metadata.statusCode ?? "without answer"}${code ? ` (${code})` : ""}`;
}
