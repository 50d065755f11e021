import { useQuery } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";

/** The granted and the bought pebbits; only the latter can be given to others. */
export function useGetPebbitBalance() {
  const { data, refetch } = useQuery(megaTalkQueryKeys.getPebbitBalance);
  return {
    freeQuantity: data?.free ?? 0,
    paidQuantity: data?.paid ?? 0,
    isKnown: data !== undefined,
    refetch,
  };
}
