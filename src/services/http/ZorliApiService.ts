import axios, { type AxiosError, type AxiosInstance, type AxiosRequestConfig, CanceledError } from "axios";
import { unionLogger } from "@/services/unionLogger";
import type { AuthTokenManager } from "./AuthTokenManager";
import { type NetworkError, RefreshTokenExpiredError, RefreshTokenNotFoundError } from "./errors";
import { addIdempotencyKey, createConnectionRetry, type RetryOptions } from "./retry";

declare module "axios" {
  interface AxiosRequestConfig {
    /** Speaks for somebody who isn't signed in yet. */
    accessToken?: string;
    /** Who was signed in when the request was first sent. */
    sentBy?: string;
  }
}

export type ApiServiceOptions = {
  authTokenManager: AuthTokenManager;
  /** Who is signed in, and with what; nothing for a guest. */
  getSession: () => { userId?: string; accessToken?: string };
  httpClient: { baseURL: string; timeout: number };
  config: RetryOptions & { debug: boolean; headers: () => Promise<Record<string, string>> };
};

const bearer = (token: string) => `Bearer ${token}`;

/**
 * One HTTP client with the shared headers and the session's token. The verbs give what the client's hooks
 * make of the answer: `AxiosResponse<T>` unless a hook unwraps it.
 */
export class ZorliApiService {
  protected readonly client: AxiosInstance;
  readonly retryNetworkError: (error: AxiosError) => Promise<unknown>;

  constructor(private readonly settings: ApiServiceOptions) {
    // An absolute address would carry the token to a foreign host.
    this.client = axios.create({ ...settings.httpClient, allowAbsoluteUrls: false });
    this.retryNetworkError = createConnectionRetry(this.client, settings.config);
    this.client.interceptors.request.use(async (request) => {
      request.headers.set(await settings.config.headers());
      const { userId } = settings.getSession();
      // Sent again after a change of account, a write would land in the wrong one.
      if (request.sentBy !== undefined && request.sentBy !== userId) throw new CanceledError();
      request.sentBy = userId;
      const token = request.accessToken ?? this.getAccessToken();
      if (token) request.headers.set("Authorization", bearer(token));
      else request.headers.delete("Authorization");
      addIdempotencyKey(request);
      return request;
    });
    this.client.interceptors.response.use(undefined, (error) => this.responseErrorInterceptor(error));
  }

  interceptors() {
    return this.client.interceptors;
  }

  getAccessToken(): string | undefined {
    return this.settings.getSession().accessToken;
  }

  /** Renews the token pair and sends the request once more; without a new pair `networkError` is the outcome. */
  async retryUnauthorizedError(error: AxiosError, networkError: NetworkError): Promise<unknown> {
    const { config } = error;
    if (!config || config.isReplay) throw networkError;
    const token = this.getAccessToken();
    // Another request may have renewed the pair while this one was under way.
    if (token && config.headers.get("Authorization") === bearer(token)) {
      try {
        await this.settings.authTokenManager.refreshTokens();
      } catch (failure) {
        const isRefused =
          failure instanceof RefreshTokenExpiredError || failure instanceof RefreshTokenNotFoundError;
        throw isRefused ? networkError : failure;
      }
    }
    return this.client.request({ ...config, isReplay: true, connectionRetries: 0 });
  }

  _log(text: string) {
    if (this.settings.config.debug) unionLogger.debug(text);
  }

  getUri(options?: AxiosRequestConfig): string {
    return this.client.getUri(options);
  }
  request<T>(options: AxiosRequestConfig): Promise<T> {
    return this.client.request(options) as Promise<T>;
  }
  get<T>(url: string, options?: AxiosRequestConfig) {
    return this.request<T>({ ...options, method: "get", url });
  }
  delete<T>(url: string, options?: AxiosRequestConfig) {
    return this.request<T>({ ...options, method: "delete", url });
  }
  head<T>(url: string, options?: AxiosRequestConfig) {
    return this.request<T>({ ...options, method: "head", url });
  }
  options<T>(url: string, options?: AxiosRequestConfig) {
    return this.request<T>({ ...options, method: "options", url });
  }
  post<T>(url: string, data?: unknown, options?: AxiosRequestConfig) {
    return this.request<T>({ ...options, method: "post", url, data });
  }
  put<T>(url: string, data?: unknown, options?: AxiosRequestConfig) {
    return this.request<T>({ ...options, method: "put", url, data });
  }
  patch<T>(url: string, data?: unknown, options?: AxiosRequestConfig) {
    return this.request<T>({ ...options, method: "patch", url, data });
  }

  protected async responseErrorInterceptor(error: unknown): Promise<unknown> {
    throw error;
  }
}
