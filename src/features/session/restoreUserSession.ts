import { wait } from "@/lib/async";
import { Analytics } from "@/services/analytics/Analytics";
import { authTokenManager, ownsTokens } from "@/services/session/tokens";
import { savedUser, useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { enterSession, setUserSession } from "./setUserSession";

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
