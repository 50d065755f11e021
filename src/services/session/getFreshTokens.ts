import type { TokenPair } from "@/features/session/records";
import { readJwtClaims } from "@/lib/jwt";
import { authTokenManager } from "./authTokenManager";
import { getSession } from "./getSession";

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
