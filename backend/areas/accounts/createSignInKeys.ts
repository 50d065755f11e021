/*
 * Holds sign-in keys and mailed codes in memory until they are spent. Mailing again to an address
 * replaces its code and resets the guesses.
 */
import { randomUUID } from "node:crypto";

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
      // Deleting on the first lookup makes a second use return undefined.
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
      // A right code is still accepted on the fifth guess; a wrong fifth one removes the code.
      if (isRight || mail.guesses >= MAX_GUESSES) mailed.delete(email);
      return isRight ? mail.userId : undefined;
    },
  };
}
