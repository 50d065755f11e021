import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { askUntilAnswered } from "@/services/query/askUntilAnswered";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

export function useOnboardingCheck() {
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return useQuery({ ...etcQueryKeys.getHasOnboarding, ...askUntilAnswered, enabled: isSignedIn });
}
