/*
 * Reads the onboarding genres and gives an empty list until they arrive, so callers can map over
 * it directly.
 */
import { useQuery } from "@tanstack/react-query";
import { myQueryKeys } from "./myQueryKeys";

export function useGetOnboardingGenres() {
  const { data, isLoading, isError, isFetching, refetch } = useQuery(myQueryKeys.getOnboardingGenres);
  return { genres: data?.genres ?? [], isLoading, isError, isFetching, retry: () => void refetch() };
}
