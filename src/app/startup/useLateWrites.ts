import { focusManager } from "@tanstack/react-query";
import { useEffect } from "react";
import { hasLateWrite } from "@/services/http/sendOnce";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

const LOOKS_MS = [3000, 10_000, 30_000];

/**
 * What was being paid for when the app was left may be done only after the next start has read its screens. They are
 * read again, as when somebody comes back to them.
 */
export function useLateWrites() {
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);
  useEffect(() => {
    if (!userId || !hasLateWrite()) return;
    const looks = LOOKS_MS.map((wait) => setTimeout(() => focusManager.onFocus(), wait));
    return () => looks.forEach(clearTimeout);
  }, [userId]);
}
