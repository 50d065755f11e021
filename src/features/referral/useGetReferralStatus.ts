/*
 * Reads the rewards and the month's count, with empty defaults until they are there.
 */
import { useQuery } from "@tanstack/react-query";
import { referralQueryKeys } from "./referralQueryKeys";

/**
 * Gives way to the server's limit, even to 0.
 */
const MONTHLY_LIMIT = 50;

export function useGetReferralStatus() {
  const { data, isLoading, isError, refetch } = useQuery(referralQueryKeys.getStatus);
  return {
    rewards: data?.rewards ?? [],
    monthlyReferralCount: data?.monthlyReferralCount ?? 0,
    monthlyLimit: data?.monthlyLimit ?? MONTHLY_LIMIT,
    isLoading,
    hasFailed: isError && !data,
    refetch,
  };
}
