import { randomUUID } from "node:crypto";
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

const MAX_GUESSES = 5;

/** One-time keys and mailed codes for signing in. */
export function createSignInKeys() {
  const owners = new Map<string, string>();
  const mailed = new Map<string, { userId: string; code: string; guesses: number }>();
  return {
    issue(userId: string): string {
      const key = randomUUID();
      owners.set(key, userId);
      return key;
    },
    spend(key: string): string | undefined {
      const userId = owners.get(key);
      owners.delete(key);
      return userId;
    },
    mail(email: string, userId: string, code: string) {
      mailed.set(email, { userId, code, guesses: 0 });
    },
    /** Codes are short, so they become invalid after some wrong guesses. */
    spendMailed(email: string, code: string): string | undefined {
      const mail = mailed.get(email);
      if (!mail) return undefined;
      mail.guesses += 1;
      const isRight = mail.code === code;
      if (isRight || mail.guesses >= MAX_GUESSES) mailed.delete(email);
      return isRight ? mail.userId : undefined;
    },
  };
}
