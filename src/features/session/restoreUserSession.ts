import { Analytics } from "@/services/analytics/Analytics";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { openKeptSession } from "./openKeptSession";

/** Opens the session that an earlier run kept; every failure leaves the app starting as a guest. */
export async function restoreUserSession(): Promise<void> {
  await openKeptSession();
  // The event library remembers the last person across restarts.
  if (!useCurrentUserStore.getState().currentUser) Analytics.logLogout();
}

export const useRestoreSession = () => restoreUserSession;
