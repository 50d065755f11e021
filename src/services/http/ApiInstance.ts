/*
 * Creates the app's HTTP clients, one for each backend service, all with the same token manager,
 * shared headers and retry settings. Failed answers go through `responseErrorInterceptor`, which
 * refreshes the session, retries or throws a `NetworkError`. Clients from `createContentService`
 * also log their calls and resolve to the body's `data`, while `Auth` and `Event` get neither
 * hook.
 */
import { isAxiosError } from "axios";
import { isObject } from "@/lib/value";
import { ENV } from "@/platform/env";
import { authTokenManager, getSession } from "@/services/session/tokens";
import { unionLogger } from "@/services/unionLogger";
import { ApiSharedHeaders } from "./ApiSharedHeaders";
import { addApiLogger } from "./apiLogger";
import {
  isHttpResponse,
  isNetworkConnectionError,
  isUnauthorizedError,
  NetworkError,
  stringifyNetworkError,
} from "./errors";
import { ZorliApiService } from "./ZorliApiService";

class ContentsApiService extends ZorliApiService {
  setBaseURL(url: string) {
    this.client.defaults.baseURL = url;
  }

  protected override async responseErrorInterceptor(error: unknown): Promise<unknown> {
    if (!isAxiosError(error)) throw error;
    const networkError = new NetworkError(error);
    if (isUnauthorizedError(error)) {
      // Without an access token there is no session to renew, so a guest's 401 fails at once.
      if (!this.getAccessToken()) throw networkError;
      const result = await this.retryUnauthorizedError(error, networkError);
      unionLogger.info("isUnauthorizedError", { type: "unauthorized error" });
      return result;
    }
    if (isNetworkConnectionError(error)) return this.retryNetworkError(error);
    this._log(stringifyNetworkError(networkError));
    throw networkError;
  }
}

class CharacterApiService extends ContentsApiService {}

/** Unwraps the body's `data`. Responses of replayed requests are already unwrapped. */
function responseSuccessHandler(value: unknown): unknown {
  if (!isHttpResponse(value)) return value;
  const body = value.data;
  // `{ data: null }` gives null, while a body without a `data` key, or one that isn't an object,
  // gives undefined.
  return isObject(body) && body !== null && "data" in body ? body.data : undefined;
}

const getOptions = (baseURL: string) => ({
  authTokenManager,
  getSession,
  httpClient: { baseURL, timeout: 5000 },
  config: { debug: false, headers: ApiSharedHeaders.getHeaders, maxRetry: 3, retryDelay: 200 },
});

/** Resolves to the response body's `data`. */
function createContentService(baseURL: string) {
  const service = new CharacterApiService(getOptions(baseURL));
  // Axios runs response hooks in the order they were added, so the logger has to come before the
  // unwrapping to see whole bodies.
  addApiLogger(service);
  service.interceptors().response.use(responseSuccessHandler as never);
  return service;
}

export const ApiInstance = {
  Auth: new ContentsApiService(getOptions(ENV.AUTH_API_URL)),
  Tavio: createContentService(ENV.TAVIO_API_URL),
  TavioCash: createContentService(ENV.TAVIO_CASH_API_URL),
  TavioGen: createContentService(ENV.TAVIO_GEN_API_URL),
  TavioPage: createContentService(ENV.TAVIO_PAGE_API_URL),
  Event: new CharacterApiService(getOptions(ENV.SERVER_EVENT_API_URL)),
} as const;
