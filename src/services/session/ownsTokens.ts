import { readJwtClaims } from "@/lib/jwt";
import { authTokenManager } from "./authTokenManager";

/** Whether the stored tokens are this person's: another tab may have signed out, or in as somebody else. */
export function ownsTokens(userId: string): boolean {
  const { refreshToken } = authTokenManager.getTokens();
  if (!refreshToken) return false;
  const owner = readJwtClaims(refreshToken)?.id;
  return owner === undefined || owner === userId;
}
