import type { TokenPair } from "@/features/session/records";
import { readJwtClaims } from "@/lib/jwt";
import { ENV } from "@/platform/env";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { isNewInstallation } from "@/platform/storage/keyValueStorage";
import { ApiSharedHeaders } from "@/services/http/ApiSharedHeaders";
import { ContentsAuthTokenManager } from "@/services/http/AuthTokenManager";
import { createStorageBuilder } from "@/services/storage/storages";
import { useCurrentUserStore } from "./useCurrentUserStore";

const storage = createStorageBuilder(deviceStorage).value("string");

export const authTokenManager = new ContentsAuthTokenManager({
  accessTokenStorage: storage.key("access-token").build(),
  refreshTokenStorage: storage.key("refresh-token").build(),
  authApiBaseUrl: ENV.AUTH_API_URL,
  config: { debug: true, headers: ApiSharedHeaders.getHeaders, maxRetry: 3, retryDelay: 2000 },
});

// iOS keeps protected storage when the app is deleted.
if (isNewInstallation()) authTokenManager.clearTokens();

/** Whether the stored tokens belong to this user. Another tab may have changed the account. */
export function ownsTokens(userId: string): boolean {
  const { refreshToken } = authTokenManager.getTokens();
  if (!refreshToken) return false;
  const owner = readJwtClaims(refreshToken)?.id;
  return owner === undefined || owner === userId;
}

/** The session of the user that the app shows as signed in. Empty for guests, even if tokens are stored. */
export function getSession(): Partial<TokenPair> & { userId?: string } {
  const userId = useCurrentUserStore.getState().currentUser?.id;
  return userId !== undefined && ownsTokens(userId) ? { userId, ...authTokenManager.getTokens() } : {};
}

/**
 * Tokens for web pages. An expired token is refreshed here, because a page that used the refresh token would end the
 * app's session.
 */
export async function getFreshTokens(): Promise<Partial<TokenPair>> {
  const { accessToken, refreshToken } = getSession();
  const { exp } = readJwtClaims(accessToken ?? "") ?? {};
  if (exp === undefined || exp * 1000 > Date.now()) return { accessToken, refreshToken };
  return authTokenManager.refreshTokens().catch(getSession);
}
