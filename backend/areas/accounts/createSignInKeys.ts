import { randomUUID } from "node:crypto";

/** What proves who somebody is, once: a mailed code, a choice among the device's accounts. */
export function createSignInKeys() {
  const owners = new Map<string, string>();
  return {
    issue(userId: string, key: string = randomUUID()): string {
      owners.set(key, userId);
      return key;
    },
    spend(key: string): string | undefined {
      const userId = owners.get(key);
      owners.delete(key);
      return userId;
    },
  };
}
