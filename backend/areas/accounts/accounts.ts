import type { CurrentUser } from "@/features/session/records";
import { people } from "../../seed/people";

export type Account = CurrentUser & { createdAt: string; userVersion: string };

const JOINED = Date.UTC(2025, 2, 4);
const DAY_MS = 24 * 60 * 60 * 1000;

export function createAccounts() {
  const accounts = new Map<string, Account>(
    people.map(({ id, name }, index) => [
      `user-${id}`,
      {
        id: `user-${id}`,
        zorliUid: id,
        name,
        email: `${id}@reader.example`,
        createdAt: new Date(JOINED + index * 9 * DAY_MS).toISOString(),
        userVersion: "2",
      },
    ]),
  );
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
