import { createQueryKeys } from "@lukemorales/query-key-factory";
import { type QueryClient, useQuery } from "@tanstack/react-query";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { NetworkError } from "@/services/http/errors";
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
 * Called after every request that may have changed the balance, also failed ones: the server may have
 * processed them.
 */
export const refreshBalances = (queryClient: QueryClient) =>
  Promise.all(
    [megaTalkQueryKeys.getPebbitInfo, megaTalkQueryKeys.getPebbitBalance].map(({ queryKey }) =>
      queryClient.invalidateQueries({ queryKey }),
    ),
  );

/** `isPending` until the first response or failure. */
export function useGetPebbitInfo() {
  const hasProfile = useUserProfileStore(({ userProfile }) => Boolean(userProfile?.zorliUid));
  const { data, isPending } = useQuery({ ...megaTalkQueryKeys.getPebbitInfo, enabled: hasProfile });
  return { hasPaid: data?.hasPaid ?? false, quantity: data?.quantity ?? 0, isPending };
}

/** Only paid pebbits can be given as gifts. */
export function useGetPebbitBalance() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, refetch } = useQuery({ ...megaTalkQueryKeys.getPebbitBalance, enabled: isSignedIn });
  return {
    freeQuantity: data?.free ?? 0,
    paidQuantity: data?.paid ?? 0,
    refetch,
  };
}

/** Returns a function that tells whether the balance covers a price. */
export function useCanPay() {
  const { quantity } = useGetPebbitInfo();
  return (price: number) => quantity >= price;
}

/** Status code of requests that the balance doesn't cover. */
export const INSUFFICIENT_PEBBITS_STATUS = 402;

export const isInsufficientPebbitsError = (error: unknown) =>
  error instanceof NetworkError && error.metadata.statusCode === INSUFFICIENT_PEBBITS_STATUS;
