import type { TokenPair } from "@/features/session/records";
import { readJwtClaims } from "@/lib/jwt";
import { authTokenManager } from "./authTokenManager";

/**
 * The session's tokens for a web page. One that has run out is renewed first: a page that did so itself would
 * spend the refresh token and end the app's session.
 */
export async function getFreshTokens(): Promise<Partial<TokenPair>> {
  const tokens = authTokenManager.getTokens();
  const { exp } = readJwtClaims(tokens.accessToken ?? "") ?? {};
  if (exp === undefined || exp * 1000 > Date.now()) return tokens;
  return authTokenManager.refreshTokens().catch(() => authTokenManager.getTokens());
}
