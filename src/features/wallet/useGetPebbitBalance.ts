import { useQuery } from "@tanstack/react-query";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";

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
