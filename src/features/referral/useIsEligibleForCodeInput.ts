import { useQuery } from "@tanstack/react-query";
import { useMemo } from "react";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { userQueryKeys } from "@/features/verification/verification";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { CODE_INPUT_MS } from "./CODE_INPUT_MS";

/** Whether the person is new enough to enter a friend's code. */
export function useIsEligibleForCodeInput() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const options = { enabled: isSignedIn, refetchOnMount: "always" } as const;
  const account = useQuery({ ...userQueryKeys.getUserInfo, ...options });
  const onboarding = useQuery({ ...etcQueryKeys.getHasOnboarding, ...options });
  const info = isSignedIn ? account.data : undefined;
  const hasOnboarding = isSignedIn ? onboarding.data?.hasOnboarding : undefined;
  // Decided once for each record: while the screen is open, its countdown ends the time.
  const isEligible = useMemo(
    () => info?.createdAt !== undefined && Date.now() - Date.parse(info.createdAt) < CODE_INPUT_MS,
    [info],
  );
  return {
    hasOnboarding,
    isEligible,
    isLoading: isSignedIn && account.isLoading,
    isReady:
      info !== undefined && hasOnboarding !== undefined && !account.isFetching && !onboarding.isFetching,
  };
}
