import type { TokenPair } from "@/features/session/records";
import { unauthorized } from "../../core/HttpError";
import { issuePair, readToken } from "../../core/tokens";

const GRACE_MS = 10_000;

/** Each refresh token works once. A second tab that spends it at the same moment gets the same new pair. */
export function createSessions(getAccessSeconds: () => number) {
  const renewals = new Map<string, { pair: TokenPair; at: number }>();
  return {
    open: (userId: string) => issuePair(userId, getAccessSeconds()),
    renew(refreshToken: string): TokenPair {
      const claims = readToken(refreshToken, "refresh");
      if (!claims) throw unauthorized();
      const earlier = renewals.get(claims.jti);
      if (earlier) {
        if (Date.now() - earlier.at > GRACE_MS) throw unauthorized();
        return earlier.pair;
      }
      const pair = issuePair(claims.id, getAccessSeconds());
      renewals.set(claims.jti, { pair, at: Date.now() });
      return pair;
    },
  };
}
