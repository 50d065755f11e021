import { wait } from "@/lib/wait";
import { Analytics } from "@/services/analytics/Analytics";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { openKeptSession } from "./openKeptSession";

const PATIENCE_MS = 8000;

/**
 * Opens the session that an earlier run kept. Every failure leaves the app starting as a guest, and so does a server
 * that is silent for long; who was signed in is brought back later.
 */
export async function restoreUserSession(): Promise<void> {
  await Promise.race([openKeptSession(), wait(PATIENCE_MS)]);
  // The event library remembers the last person across restarts.
  if (!useCurrentUserStore.getState().currentUser) Analytics.logLogout();
}

export const useRestoreSession = () => restoreUserSession;
