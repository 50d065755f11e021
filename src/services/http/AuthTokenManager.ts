/*
 * Keeps a token pair in two storage slots and trades the refresh token for a new pair through its
 * own Axios client. `refreshTokens` merges concurrent calls into one `refresh`, which reads the
 * stored token, sends it and reads the storage again before it writes. The subclass decides what a
 * failure means: a 401 counts as expiry and clears the tokens, a lost connection is retried, and
 * other errors leave the tokens stored.
 */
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
  accessTokenStorage: StorageSlot;
  refreshTokenStorage: StorageSlot;
  authApiBaseUrl: string;
  config: RetryOptions & { debug: boolean; headers: () => Promise<Record<string, string>> };
};

/** Stores and refreshes the session's tokens. */
export class AuthTokenManager {
  protected readonly client: AxiosInstance;
  readonly retryNetworkError: (error: AxiosError) => Promise<unknown>;
  private refreshing: Promise<TokenPair> | undefined;

  constructor(private readonly options: AuthTokenManagerOptions) {
    this.client = axios.create({ baseURL: options.authApiBaseUrl, timeout: TIMEOUT_MS });
    this.retryNetworkError = createConnectionRetry(this.client, options.config);
    this.client.interceptors.request.use(async (request) => {
      // Asked for on each request, so that headers set after the construction are sent too.
      request.headers.set(await options.config.headers());
      addIdempotencyKey(request);
      return request;
    });
    // The arrow function looks the method up when an error occurs, so a subclass's override
    // applies.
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

  /** Concurrent calls share one request, because a refresh token is only valid once. */
  refreshTokens(): Promise<TokenPair> {
    // Cleared after failures too, otherwise one failed refresh would be handed to all later
    // callers.
    this.refreshing ??= this.refresh().finally(() => {
      this.refreshing = undefined;
    });
    return this.refreshing;
  }

  /**
   * Leaves errors as they are. `requestTokens` recognises only `RefreshTokenExpiredError`, so a
   * subclass has to translate a refused token into it.
   */
  protected async responseErrorInterceptor(error: unknown): Promise<unknown> {
    throw error;
  }

  private async refresh(): Promise<TokenPair> {
    const { refreshToken } = this.getTokens();
    if (!refreshToken) throw new RefreshTokenNotFoundError();
    this.log("refreshing the tokens");
    const result = await this.requestTokens(refreshToken);
    // Meanwhile the user may have signed out, or another tab may have refreshed the tokens.
    const current = this.getTokens();
    // The new tokens are dropped here, since storing them would undo the sign-out.
    if (!current.refreshToken) throw new RefreshTokenNotFoundError();
    // The stored pair wins over both outcomes: a refusal of the old token doesn't matter once a
    // newer one is there.
    if (current.refreshToken !== refreshToken) return current as TokenPair;
    if (result instanceof RefreshTokenExpiredError) {
      this.clearTokens();
      throw result;
    }
    const pair = { accessToken: result.accessToken, refreshToken: result.refreshToken };
    this.setTokens(pair);
    return pair;
  }

  /**
   * Returns the expiry instead of throwing it, so that `refresh` can compare the stored token
   * before it clears anything. Other errors are thrown and skip that step.
   */
  private async requestTokens(refreshToken: string): Promise<TokenPair | RefreshTokenExpiredError> {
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
