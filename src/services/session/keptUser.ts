import type { CurrentUser } from "@/features/session/records";
import { jsonParseSafely } from "@/lib/value";
import { kvStorageForStores } from "@/services/storage/kvStorageForStores";

const KEY = "last-user";

/** Whose words and pages are kept on this device; gone after a sign-out. The next start needn't wait to hear it. */
export const keptUser = {
  get: () => jsonParseSafely<CurrentUser | null>(kvStorageForStores.getItem(KEY), null),
  set: (user: CurrentUser) => kvStorageForStores.setItem(KEY, JSON.stringify(user)),
  forget: () => kvStorageForStores.removeItem(KEY),
};
