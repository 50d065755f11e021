import { useMutation, useQuery } from "@tanstack/react-query";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { postDontShowAgainForPebbitFeature } from "./api";
import { megaTalkQueryKeys } from "./balance";

export const useGetPebbitCosts = () => useQuery(megaTalkQueryKeys.getPebbitCosts);

/** Stops asking for confirmation before a feature that costs pebbits. */
export function usePostDontShowAgainForPebbitFeature() {
  const { mutate } = useMutation({
    mutationFn: postDontShowAgainForPebbitFeature,
    onSuccess: reloadMyProfile,
  });
  return { updateDontShowAgainForPebbitFeature: mutate };
}

export function useGetRewardPebbitQuantity(rewardType: string) {
  const { data } = useQuery(megaTalkQueryKeys.getRewardPebbitCount(rewardType));
  return { quantity: data?.quantity ?? 0 };
}
