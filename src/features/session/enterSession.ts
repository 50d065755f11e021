import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { unionLogger } from "@/services/logging/unionLogger";
import { openKeptQueries } from "@/services/query/keptQueries";
import { keptUser } from "@/services/session/keptUser";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useGuestLoginGateStore } from "@/services/session/useGuestLoginGateStore";
import { keepRedirectUrl } from "@/services/session/useRedirectUrlStore";
import { userStorage } from "@/services/storage/userStorage";
import { getUserVersion } from "./api/getUserVersion";
import type { CurrentUser } from "./records";
import { startAnew } from "./startAnew";

/** For the event log alone: nobody waits for it. */
async function noteUserVersion() {
  try {
    const { userVersion } = await getUserVersion();
    Analytics.mergeGlobalProperties({ user_version: userVersion });
  } catch {
    unionLogger.warn("[session] no user version");
  }
}

/** From here on the screens are this person's. Where somebody has been signed in before, the app starts anew for them. */
export async function enterSession(user: CurrentUser): Promise<void> {
  keptUser.set(user);
  if (useCurrentUserStore.getState().hadSession) {
    keepRedirectUrl();
    return startAnew("/");
  }
  Analytics.logLogin(user);
  AirbridgeController.logLogin(user);
  userStorage.signIn(user.zorliUid);
  openKeptQueries();
  unionLogger.login(user);
  useCurrentUserStore.getState().setCurrentUser(user);
  useGuestLoginGateStore.getState().markLoggedInBefore();
  void noteUserVersion();
}
