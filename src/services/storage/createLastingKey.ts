import { uuid } from "@/lib/uuid";
import { userStorage } from "./userStorage";

/** Names a write until it is answered. Sent again after a lost answer, even by way of a reload, it is the same one. */
export const createLastingKey = (name: string) => ({
  get(): string {
    const known = userStorage.getString(name);
    if (known) return known;
    const key = uuid();
    userStorage.set(name, key);
    return key;
  },
  /** Sent before, and never answered. */
  isOpen: () => Boolean(userStorage.getString(name)),
  /** It has been answered: the next one is another, in the same words too. */
  renew: () => userStorage.set(name, ""),
});
