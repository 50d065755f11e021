import type { TokenPair } from "@/features/session/records";
import { readJwtClaims } from "@/lib/jwt";
import { ENV } from "@/platform/env";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { isNewInstallation } from "@/platform/storage/isNewInstallation";
import { ApiSharedHeaders } from "@/services/http/ApiSharedHeaders";
import { ContentsAuthTokenManager } from "@/services/http/AuthTokenManager";
import { createStorageBuilder } from "@/services/storage/storages";
import { useCurrentUserStore } from "./useCurrentUserStore";

const texts = createStorageBuilder(deviceStorage).value("string");

export const authTokenManager = new ContentsAuthTokenManager({
  accessTokenStorage: texts.key("access-token").build(),
  refreshTokenStorage: texts.key("refresh-token").build(),
  authApiBaseUrl: ENV.AUTH_API_URL,
  config: { debug: true, headers: ApiSharedHeaders.getHeaders, maxRetry: 3, retryDelay: 2000 },
});

// iOS keeps protected storage when the app is deleted: who installs it again need not be who was signed in.
if (isNewInstallation()) authTokenManager.clearTokens();

/** Whether the stored tokens are this person's: another tab may have signed out, or in as somebody else. */
export function ownsTokens(userId: string): boolean {
  const { refreshToken } = authTokenManager.getTokens();
  if (!refreshToken) return false;
  const owner = readJwtClaims(refreshToken)?.id;
  return owner === undefined || owner === userId;
}

/**
 * In whose name requests go: that of the person whom the screens show as signed in, or nobody's. Tokens alone
 * sign nobody in; they may be kept for when the server can be reached again.
 */
export function getSession(): Partial<TokenPair> & { userId?: string } {
  const userId = useCurrentUserStore.getState().currentUser?.id;
  return userId !== undefined && ownsTokens(userId) ? { userId, ...authTokenManager.getTokens() } : {};
}

/**
 * The session's tokens for a web page. One that has run out is renewed first: a page that did so itself would
 * spend the refresh token and end the app's session.
 */
export async function getFreshTokens(): Promise<Partial<TokenPair>> {
  const { accessToken, refreshToken } = getSession();
  const { exp } = readJwtClaims(accessToken ?? "") ?? {};
  if (exp === undefined || exp * 1000 > Date.now()) return { accessToken, refreshToken };
  return authTokenManager.refreshTokens().catch(getSession);
}
