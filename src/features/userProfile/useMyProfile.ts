import { useQuery } from "@tanstack/react-query";
import { askUntilAnswered } from "@/services/query/askUntilAnswered";
import { useOnboardingCheck } from "./useOnboardingCheck";
import { userProfileQueryKeys } from "./userProfileQueryKeys";

/** Loads the signed-in person's own profile; once loaded, `useUserProfileStore` holds it too. */
export function useMyProfile() {
  const check = useOnboardingCheck();
  const { data, error, errorUpdateCount, refetch } = useQuery({
    ...userProfileQueryKeys.getMyProfile,
    ...askUntilAnswered,
    enabled: check.data?.hasOnboarding === true,
  });
  return {
    profile: data,
    error,
    /** Stays while it is asked for again. */
    hasFailed: !data && (check.data ? errorUpdateCount : check.errorUpdateCount) > 0,
    retry: () => void (check.data ? refetch() : check.refetch()),
  };
}
