import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { unionLogger } from "@/services/logging/unionLogger";
import { openKeptQueries } from "@/services/query/keptQueries";
import { keptUser } from "@/services/session/keptUser";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useGuestLoginGateStore } from "@/services/session/useGuestLoginGateStore";
import { userStorage } from "@/services/storage/userStorage";
import { getUserVersion } from "./api/getUserVersion";
import type { CurrentUser } from "./records";

/** For the event log alone: nobody waits for it. */
async function noteUserVersion() {
  try {
    const { userVersion } = await getUserVersion();
    Analytics.mergeGlobalProperties({ user_version: userVersion });
  } catch {
    unionLogger.warn("[session] no user version");
  }
}

/** From here on the screens are this person's. */
export function enterSession(user: CurrentUser) {
  Analytics.logLogin(user);
  AirbridgeController.logLogin(user);
  userStorage.signIn(user.zorliUid);
  openKeptQueries();
  unionLogger.login(user);
  keptUser.set(user);
  useCurrentUserStore.getState().setCurrentUser(user);
  useGuestLoginGateStore.getState().markLoggedInBefore();
  void noteUserVersion();
}
