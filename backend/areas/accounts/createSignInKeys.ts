import { randomUUID } from "node:crypto";

const MOST_GUESSES = 5;

/** What proves who somebody is, once: a mailed code, a choice among the device's accounts. */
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
    /** A code is short enough to be guessed: after a few wrong ones another has to be mailed. */
    spendMailed(email: string, code: string): string | undefined {
      const mail = mailed.get(email);
      if (!mail) return undefined;
      mail.guesses += 1;
      const isRight = mail.code === code;
      if (isRight || mail.guesses >= MOST_GUESSES) mailed.delete(email);
      return isRight ? mail.userId : undefined;
    },
  };
}
