import type { CurrentUser } from "@/features/session/records";
import { daysAgo } from "../../core/daysAgo";
import { PERSON_WHO_LEFT, people } from "../../seed/people";

export type Account = CurrentUser & { createdAt: string; userVersion: string };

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
  accounts.delete(`user-${PERSON_WHO_LEFT}`);
  return {
    all: () => [...accounts.values()],
    find: (id: string) => accounts.get(id),
    add: (account: Account) => accounts.set(account.id, account),
    /** Who signs in with one press. */
    putFirst(id: string) {
      const others = [...accounts].filter(([other]) => other !== id);
      const account = accounts.get(id);
      if (!account) return;
      accounts.clear();
      for (const [key, each] of [[id, account] as const, ...others]) accounts.set(key, each);
    },
    remove: (id: string) => accounts.delete(id),
  };
}
