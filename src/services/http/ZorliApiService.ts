import axios, { type AxiosError, type AxiosInstance, type AxiosRequestConfig, CanceledError } from "axios";
import { unionLogger } from "@/services/unionLogger";
import type { AuthTokenManager } from "./AuthTokenManager";
import { type NetworkError, RefreshTokenExpiredError, RefreshTokenNotFoundError } from "./errors";
import { addIdempotencyKey, createConnectionRetry, type RetryOptions } from "./retry";

declare module "axios" {
  interface AxiosRequestConfig {
    /** Replaces the session's token, for a user who isn't signed in yet. */
    accessToken?: string;
    /** Id of the user who was signed in when the request was first sent. */
    sentBy?: string;
  }
}

export type ApiServiceOptions = {
  authTokenManager: AuthTokenManager;
  /** Empty for guests. */
  getSession: () => { userId?: string; accessToken?: string };
  httpClient: { baseURL: string; timeout: number };
  config: RetryOptions & { debug: boolean; headers: () => Promise<Record<string, string>> };
};

const bearer = (token: string) => `Bearer ${token}`;

/**
 * HTTP client with the shared headers and the session's token. Requests resolve to `AxiosResponse<T>`, or to what a
 * response interceptor returns.
 */
export class ZorliApiService {
  protected readonly client: AxiosInstance;
  readonly retryNetworkError: (error: AxiosError) => Promise<unknown>;

  constructor(private readonly settings: ApiServiceOptions) {
    // An absolute URL would send the token to another host.
    this.client = axios.create({ ...settings.httpClient, allowAbsoluteUrls: false });
    this.retryNetworkError = createConnectionRetry(this.client, settings.config);
    this.client.interceptors.request.use(async (request) => {
      request.headers.set(await settings.config.headers());
      const { userId } = settings.getSession();
      // A retry after a change of account would write to the wrong account.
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

  /** Refreshes the tokens and retries once. Throws `networkError` if the refresh token is invalid. */
  async retryUnauthorizedError(error: AxiosError, networkError: NetworkError): Promise<unknown> {
    const { config } = error;
    if (!config || config.isReplay) throw networkError;
    const token = this.getAccessToken();
    // Another request may have refreshed the tokens already.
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
