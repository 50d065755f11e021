/*
 * Keeps the accounts in memory, starting with one for each seeded person except the deleted
 * author. The order of the map carries meaning: the first account is the sign-in default, so
 * changes that affect the order rebuild the whole map.
 */
import type { CurrentUser } from "@/features/session/records";
import { uuid } from "@/lib/uuid";
import { daysAgo } from "../../core/time";
import { DELETED_AUTHOR, people } from "../../seed/people";

export type Account = CurrentUser & { createdAt: string; userVersion: string };

function startAccount(details: Pick<Account, "name" | "email" | "userVersion">): Account {
  const zorliUid = uuid();
  return { ...details, id: `user-${zorliUid}`, zorliUid, createdAt: new Date().toISOString() };
}

/**
 * Creation dates step down by 9 days: the first person joined 670 days ago, the second 661.
 */
const OLDEST_DAYS = 670;

export function createAccounts() {
  const accounts = new Map<string, Account>(
    people.map(({ id, name }, index) => [
      `user-${id}`,
      {
        id: `user-${id}`,
        zorliUid: id,
        name,
        email: `${id}@reader.example`,
        createdAt: daysAgo(OLDEST_DAYS - index * 9),
        userVersion: "2",
      },
    ]),
  );
  accounts.delete(`user-${DELETED_AUTHOR}`);
  return {
    all: () => [...accounts.values()],
    find: (id: string) => accounts.get(id),
    add: (account: Account) => accounts.set(account.id, account),
    /** Makes the account the default of the sign-in pages. */
    setDefault(id: string) {
      // Copied before the map is cleared. An unknown id returns before that, leaving the order as
      // it was.
      const others = [...accounts].filter(([other]) => other !== id);
      const account = accounts.get(id);
      if (!account) return;
      accounts.clear();
      for (const [key, each] of [[id, account] as const, ...others]) accounts.set(key, each);
    },
    /** Replaces a deleted account by a new one for the next sign-in of the same user. */
    replace(id: string) {
      const known = [...accounts.values()];
      accounts.clear();
      for (const account of known) {
        const { name, email, userVersion } = account;
        // The new account takes the old one's place in the order, so a deleted default remains the
        // default.
        const next = account.id === id ? startAccount({ name, email, userVersion }) : account;
        accounts.set(next.id, next);
      }
    },
  };
}
