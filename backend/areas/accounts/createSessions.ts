import type { TokenPair } from "@/features/session/records";
import { unauthorized } from "../../core/HttpError";
import { issuePair, readToken } from "../../core/tokens";

type Options = { getAccessSeconds: () => number; hasAccount: (userId: string) => boolean };

/**
 * A refresh token is valid until one of its successors is used. So the session survives a lost response, or an app that
 * was closed before it stored the new token.
 */
export function createSessions({ getAccessSeconds, hasAccount }: Options) {
  /** Latest used step of each session. */
  const steps = new Map<string, number>();
  return {
    open: (userId: string) => issuePair(userId, getAccessSeconds()),
    renew(refreshToken: string): TokenPair {
      const claims = readToken(refreshToken, "refresh");
      if (!claims || !hasAccount(claims.id)) throw unauthorized();
      const { id, jti, session = jti, step = 0 } = claims;
      if (step < (steps.get(session) ?? 0)) throw unauthorized();
      steps.set(session, step);
      return issuePair(id, getAccessSeconds(), { session, step: step + 1 });
    },
  };
}
