/*
 * Posts a friend's code and then has the balances read again.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { refreshBalances } from "@/features/wallet/balance";
import { postReferralClaimReward } from "./api/postReferralClaimReward";

/** Claims what a friend's code is worth. */
export function useClaimReferralReward() {
  const queryClient = useQueryClient();
  // The refresh also follows a refused claim, and the mutation doesn't wait for it.
  return useMutation({
    mutationFn: (code: string) => postReferralClaimReward({ inviteCode: code }),
    onSettled: () => void refreshBalances(queryClient),
  });
}
