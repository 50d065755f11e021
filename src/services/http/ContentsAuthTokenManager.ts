import { isAxiosError } from "axios";
import { AuthTokenManager } from "./AuthTokenManager";
import { isNetworkConnectionError, isUnauthorizedError } from "./errors";
import { NetworkError, RefreshTokenExpiredError } from "./NetworkError";

/** What the server answers for an account that is no more. */
const ACCOUNT_IS_GONE = "ACCOUNT_IS_GONE";

export class ContentsAuthTokenManager extends AuthTokenManager {
  protected override async responseErrorInterceptor(error: unknown): Promise<unknown> {
    if (!isAxiosError(error)) throw error;
    if (isUnauthorizedError(error)) {
      throw new RefreshTokenExpiredError(new NetworkError(error).metadata.response?.code === ACCOUNT_IS_GONE);
    }
    if (isNetworkConnectionError(error)) return this.retryNetworkError(error);
    throw error;
  }
}
