import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { restoreSavedQueries } from "@/services/query/savedQueries";
import { useGuestLoginGateStore } from "@/services/session/guestStores";
import { authTokenManager, ownsTokens } from "@/services/session/tokens";
import { savedUser, useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/storages";
import { unionLogger } from "@/services/unionLogger";
import { getUser } from "./api/getUser";
import { getUserVersion } from "./api/getUserVersion";
import type { CurrentUser, TokenPair } from "./records";

/** Only for the event log, so nothing waits for it. */
async function reportUserVersion() {
  try {
    const { userVersion } = await getUserVersion();
    Analytics.mergeGlobalProperties({ user_version: userVersion });
  } catch {
    unionLogger.warn("[session] no user version");
  }
}

/** Shows the signed-in navigator. */
export function enterSession(user: CurrentUser) {
  Analytics.logLogin(user);
  AirbridgeController.logLogin(user);
  userStorage.signIn(user.zorliUid);
  restoreSavedQueries();
  unionLogger.login(user);
  savedUser.set(user);
  useCurrentUserStore.getState().setCurrentUser(user);
  useGuestLoginGateStore.getState().markLoggedInBefore();
  void reportUserVersion();
}

/** Signs a user in. After a failure the tokens stay stored, and the next start signs the user in. */
export async function setUserSession(tokens: TokenPair): Promise<void> {
  authTokenManager.setTokens(tokens);
  try {
    const { data: user } = await getUser(tokens);
    // The user may have signed out meanwhile, or have been restored already.
    if (ownsTokens(user.id) && useCurrentUserStore.getState().currentUser?.id !== user.id) enterSession(user);
  } catch {
    unionLogger.warn("[session] not fully opened");
  }
}

export const useSetUserSession = () => setUserSession;
