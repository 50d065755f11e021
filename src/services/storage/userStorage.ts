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
  getString: (key: string): string | undefined => userSpaces.getString(inSpace(key)),
  set(key: string, text: string) {
    try {
      userSpaces.set(inSpace(key), text);
    } catch {
      // A full device: what stands here can be fetched again.
      unionLogger.warn("[storage] not saved", { key });
    }
  },
};
