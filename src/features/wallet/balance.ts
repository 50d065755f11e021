import { type QueryClient, useQuery } from "@tanstack/react-query";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { NetworkError } from "@/services/http/errors";
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import {
  getAttendance,
  getPebbitBalance,
  getPebbitCosts,
  getPebbitInfo,
  getPebbitProducts,
  getRewardPebbitCount,
} from "./api";

export const megaTalkQueryKeys = createQueryKeys("@megaTalk", {
  getAttendance: { queryKey: null, queryFn: getAttendance },
  getPebbitBalance: { queryKey: null, queryFn: getPebbitBalance },
  getPebbitCosts: { queryKey: null, queryFn: getPebbitCosts },
  getPebbitInfo: { queryKey: null, queryFn: getPebbitInfo },
  getPebbitProducts: { queryKey: null, queryFn: getPebbitProducts },
  getRewardPebbitCount: (type: string) => ({ queryKey: [type], queryFn: () => getRewardPebbitCount(type) }),
});

/**
 * Asks anew for what the person holds: after every grant, purchase, gift, payment and refund, and also after those
 * that failed, since the answer may have been lost on its way back only.
 */
export const refreshBalances = (queryClient: QueryClient) =>
  Promise.all(
    [megaTalkQueryKeys.getPebbitInfo, megaTalkQueryKeys.getPebbitBalance].map(({ queryKey }) =>
      queryClient.invalidateQueries({ queryKey }),
    ),
  );

/** What the signed-in user holds; `isPending` until the first answer or failure. */
export function useGetPebbitInfo() {
  const hasProfile = useUserProfileStore(({ userProfile }) => Boolean(userProfile?.zorliUid));
  const { data, isPending } = useQuery({ ...megaTalkQueryKeys.getPebbitInfo, enabled: hasProfile });
  return { hasPaid: data?.hasPaid ?? false, quantity: data?.quantity ?? 0, isPending };
}

/** The granted and the bought pebbits; only the latter can be given to others. */
export function useGetPebbitBalance() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, refetch } = useQuery({ ...megaTalkQueryKeys.getPebbitBalance, enabled: isSignedIn });
  return {
    freeQuantity: data?.free ?? 0,
    paidQuantity: data?.paid ?? 0,
    refetch,
  };
}

/** Whether the balance covers a price. */
export function useCanPay() {
  const { quantity } = useGetPebbitInfo();
  return (price: number) => quantity >= price;
}

/** Services refuse with it what the balance doesn't pay for. */
export const SHORT_OF_PEBBITS = 402;

export const isShortOfPebbits = (error: unknown) =>
  error instanceof NetworkError && error.metadata.statusCode === SHORT_OF_PEBBITS;
