import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { askUntilAnswered } from "@/services/query/askUntilAnswered";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useUserProfileStore } from "./useUserProfileStore";

const FRESH_MS = 60_000;

/** Whoever had finished onboarding when they were last here needn't wait to hear it. */
const recall = () =>
  useUserProfileStore.getState().userProfile?.hasOnboarding ? { hasOnboarding: true } : undefined;

export function useOnboardingCheck() {
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return useQuery({
    ...etcQueryKeys.getHasOnboarding,
    ...askUntilAnswered,
    enabled: isSignedIn,
    initialData: recall,
    initialDataUpdatedAt: 0,
    // Screens that open together share one answer.
    staleTime: FRESH_MS,
  });
}
