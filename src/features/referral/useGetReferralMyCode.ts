/*
 * Reads the user's invite code, empty until it is there.
 */
import { useQuery } from "@tanstack/react-query";
import { referralQueryKeys } from "./referralQueryKeys";

export function useGetReferralMyCode() {
  const { data, isLoading, isError, refetch } = useQuery(referralQueryKeys.getMyCode);
  // A failed refetch isn't reported while an older code remains.
  return { inviteCode: data?.inviteCode ?? "", isLoading, hasFailed: isError && !data, refetch };
}
