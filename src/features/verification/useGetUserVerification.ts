import { useQuery } from "@tanstack/react-query";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userQueryKeys } from "./userQueryKeys";
import { getIsPassIdentityVerified } from "./verificationRules";

/** Whether the person has proved their age and their identity. */
export function useGetUserVerification() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isError, refetch } = useQuery({ ...userQueryKeys.getUserVerification, enabled: isSignedIn });
  const verification = isSignedIn ? data : undefined;
  return {
    adultVerificationStatus: verification?.adult ?? "unverified",
    /** Absent while it isn't known. */
    isPASSVerified: verification && getIsPassIdentityVerified(verification),
    /** It isn't known, and nobody is asking any more. */
    hasFailed: isSignedIn && isError && verification === undefined,
    refetchStatus: refetch,
  };
}
