import { isAxiosError } from "axios";
import { unionLogger } from "@/services/logging/unionLogger";
import { isNetworkConnectionError, isUnauthorizedError } from "./errors";
import { NetworkError, stringifyNetworkError } from "./NetworkError";
import { ZorliApiService } from "./ZorliApiService";

/** Something else has answered in the service's place, which may have done its work. */
const isLostBehindGateway = ({ metadata: { statusCode = 0, response } }: NetworkError) =>
  [502, 504].includes(statusCode) && !response?.message;

export class ContentsApiService extends ZorliApiService {
  setBaseURL(url: string) {
    this.client.defaults.baseURL = url;
  }

  protected override async responseErrorInterceptor(error: unknown): Promise<unknown> {
    if (!isAxiosError(error)) throw error;
    const networkError = new NetworkError(error);
    if (isUnauthorizedError(error)) {
      if (this.isGuest()) throw networkError;
      const result = await this.retryUnauthorizedError(error, networkError);
      unionLogger.info("isUnauthorizedError", { type: "unauthorized error" });
      return result;
    }
    if (isNetworkConnectionError(error)) return this.retryNetworkError(error);
    if (isLostBehindGateway(networkError))
      return this.retryNetworkError(error).catch((failure) => {
        throw failure === error ? networkError : failure;
      });
    this._log(stringifyNetworkError(networkError));
    throw networkError;
  }
}
