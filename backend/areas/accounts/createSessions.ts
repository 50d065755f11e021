import type { TokenPair } from "@/features/session/records";
import { unauthorized } from "../../core/HttpError";
import { issuePair, readToken } from "../../core/tokens";

type Options = { getAccessSeconds: () => number; hasAccount: (userId: string) => boolean };

/**
 * A refresh token stays good until one of its successors has been used: an answer that got lost on its way, or
 * an app that was closed before it had stored it, ends no session.
 */
export function createSessions({ getAccessSeconds, hasAccount }: Options) {
  /** How far each session has come. */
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
