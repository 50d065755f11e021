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

/** Pass `accessToken` for a user who isn't signed in yet. */
export const getUser = ({ accessToken }: { accessToken?: string } = {}) =>
  ApiInstance.Auth.get<AxiosResponse<CurrentUser>>("/v2/user", { accessToken });

const getUserVersion = () => ApiInstance.Tavio.get<UserVersion>("/user/version");

/** Only for analytics. */
async function reportUserVersion() {
  try {
    const { userVersion } = await getUserVersion();
    Analytics.mergeGlobalProperties({ user_version: userVersion });
  } catch {
    unionLogger.warn("[session] user version failed");
  }
}

/** Initialises all services for the user and shows the navigator for users. */
function startSession(user: CurrentUser) {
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

/** Signs a user in. After an error the tokens stay stored, so the next start signs the user in. */
export async function setUserSession(tokens: TokenPair): Promise<void> {
  authTokenManager.setTokens(tokens);
  try {
    const { data: user } = await getUser(tokens);
    // Meanwhile the user may have signed out, or `restoreUserSession` may have signed them in.
    if (ownsTokens(user.id) && useCurrentUserStore.getState().currentUser?.id !== user.id) startSession(user);
  } catch {
    unionLogger.warn("[session] loading the user failed");
  }
}

export const useSetUserSession = () => setUserSession;

const RESTORE_TIMEOUT_MS = 3000;

/** Restores the last session. Offline, the saved user is signed in. After a rejected refresh there are no tokens. */
export async function restoreUserSession(): Promise<void> {
  const refresh = authTokenManager.refreshTokens().then(setUserSession);
  await Promise.race([refresh.catch(() => {}), wait(RESTORE_TIMEOUT_MS)]);
  const isSignedIn = () => useCurrentUserStore.getState().currentUser !== null;
  const user = savedUser.get();
  if (!isSignedIn() && user && ownsTokens(user.id)) startSession(user);
  // The event library persists the last user.
  if (!isSignedIn()) Analytics.logLogout();
}

export const useRestoreSession = () => restoreUserSession;

/** Reloads this browser tab when another one changes the account. */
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
