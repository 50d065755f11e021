/*
 * Sorts the failures of the token manager's own requests: a 401 means that the refresh token is no
 * longer accepted, a connection error is retried, and others pass unchanged.
 */
import { isAxiosError } from "axios";
import { AuthTokenManager } from "./AuthTokenManager";
import { isNetworkConnectionError, isUnauthorizedError } from "./errors";
import { RefreshTokenExpiredError } from "./NetworkError";

export class ContentsAuthTokenManager extends AuthTokenManager {
  protected override async responseErrorInterceptor(error: unknown): Promise<unknown> {
    if (!isAxiosError(error)) throw error;
    if (isUnauthorizedError(error)) throw new RefreshTokenExpiredError();
    if (isNetworkConnectionError(error)) return this.retryNetworkError(error);
    throw error;
  }
}
