/*
 * Turns failed answers into a renewed session, a retry or a `NetworkError`. A 401 is retried only
 * if there is an access token, connection errors go to `retryNetworkError`, and what remains is
 * logged and thrown.
 */
import { isAxiosError } from "axios";
import { unionLogger } from "@/services/logging/unionLogger";
import { isNetworkConnectionError, isUnauthorizedError } from "./errors";
import { NetworkError, stringifyNetworkError } from "./NetworkError";
import { ZorliApiService } from "./ZorliApiService";

export class ContentsApiService extends ZorliApiService {
  setBaseURL(url: string) {
    this.client.defaults.baseURL = url;
  }

  protected override async responseErrorInterceptor(error: unknown): Promise<unknown> {
    if (!isAxiosError(error)) throw error;
    const networkError = new NetworkError(error);
    if (isUnauthorizedError(error)) {
      if (!this.getAccessToken()) throw networkError;
      const result = await this.retryUnauthorizedError(error, networkError);
      // Reached only if the retry succeeded, because a failure leaves through the `await` above.
      unionLogger.info("isUnauthorizedError", { type: "unauthorized error" });
      return result;
    }
    if (isNetworkConnectionError(error)) return this.retryNetworkError(error);
    this._log(stringifyNetworkError(networkError));
    throw networkError;
  }
}
