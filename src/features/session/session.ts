import type { AxiosResponse } from "axios";
import { useEffect } from "react";
import { wait } from "@/lib/async";
import { restartApp } from "@/platform/restartApp";
import { deviceStorage } from "@/platform/storage/deviceStorage";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { ApiInstance } from "@/services/http/ApiInstance";
import { restoreSavedQueries } from "@/services/query/savedQueries";
import { useGuestLoginGateStore } from "@/services/session/guestStores";
import { authTokenManager, ownsTokens } from "@/services/session/tokens";
import { savedUser, useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/storages";
import { unionLogger } from "@/services/unionLogger";
import type { CurrentUser, TokenPair, UserVersion } from "./records";

/** The signed-in person, or the one whom `accessToken` is about to sign in. */
export const getUser = ({ accessToken }: { accessToken?: string } = {}) =>
  ApiInstance.Auth.get<AxiosResponse<CurrentUser>>("/v2/user", { accessToken });

const getUserVersion = () => ApiInstance.Tavio.get<UserVersion>("/user/version");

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
function enterSession(user: CurrentUser) {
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

const TIMEOUT_MS = 3000;

/**
 * Opens the session of the last run. Without an answer from the server, its user still sees the kept pages; after a
 * refusal the tokens are gone and the app starts as a guest.
 */
export async function restoreUserSession(): Promise<void> {
  const renewal = authTokenManager.refreshTokens().then(setUserSession);
  await Promise.race([renewal.catch(() => {}), wait(TIMEOUT_MS)]);
  const isSignedIn = () => useCurrentUserStore.getState().currentUser !== null;
  const user = savedUser.get();
  if (!isSignedIn() && user && ownsTokens(user.id)) enterSession(user);
  // The event library remembers the last user across restarts.
  if (!isSignedIn()) Analytics.logLogout();
}

export const useRestoreSession = () => restoreUserSession;

/** Starts this tab anew when another one signs its reader out, or somebody else in. */
export function useAccountOfOtherTabs() {
  useEffect(
    () =>
      deviceStorage.watchOtherTabs(() => {
        const { currentUser } = useCurrentUserStore.getState();
        if (currentUser && !ownsTokens(currentUser.id)) restartApp();
      }),
    [],
  );
}
