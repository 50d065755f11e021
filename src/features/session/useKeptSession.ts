import { useEffect } from "react";
import { untilReturn } from "@/services/query/untilReturn";
import { authTokenManager } from "@/services/session/authTokenManager";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { openKeptSession } from "./openKeptSession";

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * Signs a person back in whose session couldn't be opened at the start, as soon as the connection, the server or
 * the app is back. The screens that a guest may see stay where they are.
 */
export function useKeptSession() {
  const isGuest = useCurrentUserStore((state) => state.currentUser === null);
  useEffect(() => {
    let isWaiting = isGuest;
    const watch = async () => {
      let pause = FIRST_PAUSE_MS;
      while (isWaiting) {
        await untilReturn(pause);
        // Whoever signs in meanwhile may be cut off, too.
        const hasTokens = authTokenManager.getTokens().refreshToken !== undefined;
        pause = hasTokens ? Math.min(pause * 2, LONGEST_PAUSE_MS) : FIRST_PAUSE_MS;
        if (isWaiting && hasTokens) await openKeptSession();
      }
    };
    void watch();
    return () => {
      isWaiting = false;
    };
  }, [isGuest]);
}
