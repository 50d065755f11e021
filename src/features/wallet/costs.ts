/*
 * Provides the hooks for feature prices, reward sizes and dismissing the cost guide.
 */
import { useMutation, useQuery } from "@tanstack/react-query";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { postDontShowAgainForPebbitFeature } from "./api";
import { megaTalkQueryKeys } from "./balance";

export const useGetPebbitCosts = () => useQuery(megaTalkQueryKeys.getPebbitCosts);

/** Skips the confirmation dialog of a paid feature from now on. */
export function usePostDontShowAgainForPebbitFeature() {
  // The dismissal is part of the profile, so the profile is reloaded once the server has accepted
  // it.
  const { mutate } = useMutation({
    mutationFn: postDontShowAgainForPebbitFeature,
    onSuccess: reloadMyProfile,
  });
  // `mutate` returns no promise, so callers can't await it or catch its failure.
  return { updateDontShowAgainForPebbitFeature: mutate };
}

export function useGetRewardPebbitQuantity(rewardType: string) {
  const { data } = useQuery(megaTalkQueryKeys.getRewardPebbitCount(rewardType));
  // Reads 0 while loading and after a failure too.
  return { quantity: data?.quantity ?? 0 };
}
