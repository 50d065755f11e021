import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { unionLogger } from "@/services/logging/unionLogger";
import { openKeptQueries } from "@/services/query/keptQueries";
import { authTokenManager } from "@/services/session/authTokenManager";
import { ownsTokens } from "@/services/session/ownsTokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useGuestLoginGateStore } from "@/services/session/useGuestLoginGateStore";
import { userStorage } from "@/services/storage/userStorage";
import { getUser } from "./getUser";
import { getUserVersion } from "./getUserVersion";
import type { TokenPair } from "./records";

/** For the event log alone: nobody waits for it. */
async function noteUserVersion() {
  try {
    const { userVersion } = await getUserVersion();
    Analytics.mergeGlobalProperties({ user_version: userVersion });
  } catch {
    unionLogger.warn("[session] no user version");
  }
}

/**
 * Opens a session with a token pair. A failure after the tokens are stored ends it quietly: with them the
 * next start signs the person in.
 */
export async function setUserSession(tokens: TokenPair): Promise<void> {
  authTokenManager.setTokens(tokens);
  try {
    const { data: user } = await getUser(tokens);
    // Meanwhile somebody may have signed out, in as somebody else, or been brought back already.
    if (!ownsTokens(user.id) || useCurrentUserStore.getState().currentUser?.id === user.id) return;
    Analytics.logLogin(user);
    AirbridgeController.logLogin(user);
    userStorage.signIn(user.zorliUid);
    openKeptQueries();
    unionLogger.login(user);
    useCurrentUserStore.getState().setCurrentUser(user);
    useGuestLoginGateStore.getState().markLoggedInBefore();
    void noteUserVersion();
  } catch {
    unionLogger.warn("[session] not fully opened");
  }
}

export const useSetUserSession = () => setUserSession;
