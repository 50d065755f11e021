/*
 * Reads the user's share link, empty until it is there.
 */
import { useQuery } from "@tanstack/react-query";
import { referralQueryKeys } from "./referralQueryKeys";

export function useGetReferralShareLink() {
  const { data, isLoading, isError, refetch } = useQuery(referralQueryKeys.getShareLink);
  // A failed refetch isn't reported while an older link remains.
  return { shareUrl: data?.shareUrl ?? "", isLoading, hasFailed: isError && !data, refetch };
}
