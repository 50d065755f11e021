import type { CurrentUser } from "@/features/session/records";
import { jsonParseSafely } from "@/lib/value";
import { kvStorageForStores } from "@/services/storage/kvStorageForStores";

const KEY = "last-user";

/** The last signed-in user, for a start without a connection. */
export const keptUser = {
  get: () => jsonParseSafely<CurrentUser | null>(kvStorageForStores.getItem(KEY), null),
  set: (user: CurrentUser) => kvStorageForStores.setItem(KEY, JSON.stringify(user)),
  forget: () => kvStorageForStores.removeItem(KEY),
};
