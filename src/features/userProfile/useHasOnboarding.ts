import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Whether the signed-in person has finished onboarding; absent while it isn't known. */
export function useHasOnboarding(): boolean | undefined {
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  const { data } = useQuery({ ...etcQueryKeys.getHasOnboarding, enabled: isSignedIn });
  return data?.hasOnboarding;
}
