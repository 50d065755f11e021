import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { askUntilAnswered } from "@/services/query/askUntilAnswered";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Whether the signed-in person has finished onboarding; absent while it isn't known. */
export function useHasOnboarding(): boolean | undefined {
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  const { data } = useQuery({ ...etcQueryKeys.getHasOnboarding, ...askUntilAnswered, enabled: isSignedIn });
  return isSignedIn ? data?.hasOnboarding : undefined;
}
