/*
 * Chains two queries: the profile's starts only once the onboarding check has answered true, and
 * both outcomes merge into one state.
 */
import { useQuery } from "@tanstack/react-query";
import { retryUnlessRefused } from "@/services/query/retryUnlessRefused";
import { useOnboardingCheck } from "./useOnboardingCheck";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

/** Loads the signed-in person's own profile; once loaded, `useUserProfileStore` holds it too. */
export function useMyProfile() {
  const check = useOnboardingCheck();
  const { data, error, isError, refetch } = useQuery({
    ...userProfileQueryKeys.getMyProfile,
    enabled: check.data?.hasOnboarding === true,
    retry: retryUnlessRefused,
  });
  return {
    profile: data,
    error,
    hasFailed: !data && (check.isError || isError),
    // Without an answer from the check the profile's query is disabled, so the check is repeated
    // first; a true answer then starts the profile's load.
    retry: () => void (check.data ? refetch() : check.refetch()),
  };
}
