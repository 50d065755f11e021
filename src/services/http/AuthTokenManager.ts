import axios, { type AxiosError, type AxiosInstance, isAxiosError } from "axios";
import type { TokenPair } from "@/features/session/records";
import type { StorageSlot } from "@/services/storage/storages";
import { unionLogger } from "@/services/unionLogger";
import {
  isNetworkConnectionError,
  isUnauthorizedError,
  RefreshTokenExpiredError,
  RefreshTokenNotFoundError,
} from "./errors";
import { addIdempotencyKey, createConnectionRetry, type RetryOptions } from "./retry";

const TIMEOUT_MS = 5000;

export type AuthTokenManagerOptions = {
  accessTokenStorage: StorageSlot<string>;
  refreshTokenStorage: StorageSlot<string>;
  authApiBaseUrl: string;
  config: RetryOptions & { debug: boolean; headers: () => Promise<Record<string, string>> };
};

/** Holds the session's token pair and is the only one to renew it. */
export class AuthTokenManager {
  protected readonly client: AxiosInstance;
  readonly retryNetworkError: (error: AxiosError) => Promise<unknown>;
  private renewal: Promise<TokenPair> | undefined;

  constructor(private readonly options: AuthTokenManagerOptions) {
    this.client = axios.create({ baseURL: options.authApiBaseUrl, timeout: TIMEOUT_MS });
    this.retryNetworkError = createConnectionRetry(this.client, options.config);
    this.client.interceptors.request.use(async (request) => {
      request.headers.set(await options.config.headers());
      addIdempotencyKey(request);
      return request;
    });
    this.client.interceptors.response.use(undefined, (error) => this.responseErrorInterceptor(error));
  }

  setBaseURL(url: string) {
    this.client.defaults.baseURL = url;
  }

  setTokens({ accessToken, refreshToken }: TokenPair) {
    this.options.accessTokenStorage.set(accessToken);
    this.options.refreshTokenStorage.set(refreshToken);
  }

  getTokens(): Partial<TokenPair> {
    return {
      accessToken: this.options.accessTokenStorage.get(),
      refreshToken: this.options.refreshTokenStorage.get(),
    };
  }

  clearTokens() {
    this.options.accessTokenStorage.remove();
    this.options.refreshTokenStorage.remove();
  }

  /** Renews the pair. Callers that ask meanwhile share one renewal: a spent refresh token would end the session. */
  refreshTokens(): Promise<TokenPair> {
    this.renewal ??= this.renew().finally(() => {
      this.renewal = undefined;
    });
    return this.renewal;
  }

  protected async responseErrorInterceptor(error: unknown): Promise<unknown> {
    throw error;
  }

  private async renew(): Promise<TokenPair> {
    const { refreshToken } = this.getTokens();
    if (!refreshToken) throw new RefreshTokenNotFoundError();
    this.log("renewing the token pair");
    const answer = await this.ask(refreshToken);
    // The session may have ended, changed hands or been renewed by another tab while the answer was on its way.
    const current = this.getTokens();
    if (!current.refreshToken) throw new RefreshTokenNotFoundError();
    if (current.refreshToken !== refreshToken) return current as TokenPair;
    if (answer instanceof RefreshTokenExpiredError) {
      this.clearTokens();
      throw answer;
    }
    const pair = { accessToken: answer.accessToken, refreshToken: answer.refreshToken };
    this.setTokens(pair);
    return pair;
  }

  private async ask(refreshToken: string): Promise<TokenPair | RefreshTokenExpiredError> {
    try {
      return (await this.client.post<TokenPair>("/v2/token/refresh", { refreshToken })).data;
    } catch (error) {
      if (error instanceof RefreshTokenExpiredError) return error;
      throw error;
    }
  }

  private log(text: string) {
    if (this.options.config.debug) unionLogger.debug(`[auth] ${text}`);
  }
}

export class ContentsAuthTokenManager extends AuthTokenManager {
  protected override async responseErrorInterceptor(error: unknown): Promise<unknown> {
    if (!isAxiosError(error)) throw error;
    if (isUnauthorizedError(error)) throw new RefreshTokenExpiredError();
    if (isNetworkConnectionError(error)) return this.retryNetworkError(error);
    throw error;
  }
}
