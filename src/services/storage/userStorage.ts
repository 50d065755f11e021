import { userSpaces } from "@/platform/storage/keyValueStorage";
import { unionLogger } from "@/services/logging/unionLogger";

const GUEST = "guest";
let space = GUEST;

const inSpace = (key: string) => `${space}/${key}`;

/** Entries that belong to one account; guests share a space of their own. */
export const userStorage = {
  signIn(zorliUid: string) {
    space = `user:${zorliUid}`;
  },
  signOut() {
    space = GUEST;
  },
  /** Tells what one account has in memory from what others have. */
  inSpace,
  getString: (key: string): string | undefined => userSpaces.getString(inSpace(key)),
  set(key: string, text: string) {
    try {
      userSpaces.set(inSpace(key), text);
    } catch {
      // A full device: what stands here can be fetched again.
      unionLogger.warn("[storage] not saved", { key });
    }
  },
  /** Takes from the device what this account has here, but for some entries. */
  clearAllBut(...kept: string[]) {
    const places = kept.map(inSpace);
    for (const key of userSpaces.getAllKeys())
      if (key.startsWith(inSpace("")) && !places.includes(key)) userSpaces.remove(key);
  },
};
