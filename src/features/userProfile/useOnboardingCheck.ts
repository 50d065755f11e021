/*
 * Asks the server whether the signed-in person has finished onboarding; guests send no request.
 */
import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { retryUnlessRefused } from "@/services/query/retryUnlessRefused";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/**
 * One minute: a screen mounted 30 seconds after the answer reuses it, one mounted after 90 seconds
 * asks again.
 */
const FRESH_MS = 60_000;

export function useOnboardingCheck() {
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return useQuery({
    ...etcQueryKeys.getHasOnboarding,
    enabled: isSignedIn,
    retry: retryUnlessRefused,
    // Screens that open together share one answer.
    staleTime: FRESH_MS,
  });
}
