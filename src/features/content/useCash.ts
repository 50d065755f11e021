import { useQuery } from "@tanstack/react-query";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { etcQueryKeys } from "./etcQueryKeys";

/** What a creator has earned, as it is shown; absent until it is known. */
export function useCash({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, refetch } = useQuery({ ...etcQueryKeys.getCreatorCash, enabled });
  return { cash: data && formatNumberWithCommas(Number(data.balance)), refetch };
}
