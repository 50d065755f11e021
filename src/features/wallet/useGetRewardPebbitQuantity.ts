/*
 * Looks up a reward's size by type, giving 0 until it is known.
 */
import { useQuery } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";

export function useGetRewardPebbitQuantity(rewardType: string) {
  const { data } = useQuery(megaTalkQueryKeys.getRewardPebbitCount(rewardType));
  return { quantity: data?.quantity ?? 0 };
}
