import { Analytics } from "@/services/analytics/Analytics";
import { authTokenManager } from "@/services/session/authTokenManager";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { setUserSession } from "./setUserSession";

/** Opens the session that an earlier run kept; every failure leaves the app starting as a guest. */
export async function restoreUserSession(): Promise<void> {
  try {
    const tokens = await authTokenManager.refreshTokens();
    if (typeof tokens.accessToken === "string" && typeof tokens.refreshToken === "string") {
      await setUserSession(tokens);
    }
  } catch {
    // No kept session, or one that the server refuses.
  }
  // The event library remembers the last person across restarts.
  if (!useCurrentUserStore.getState().currentUser) Analytics.logLogout();
}

export const useRestoreSession = () => restoreUserSession;
