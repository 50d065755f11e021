import { userSpaces } from "@/platform/storage/keyValueStorage";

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
  set: (key: string, text: string) => userSpaces.set(inSpace(key), text),
};
