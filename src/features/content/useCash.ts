import { useQuery } from "@tanstack/react-query";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { etcQueryKeys } from "./etcQueryKeys";

/** What a creator has earned, as it is shown. */
export function useCash({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, refetch } = useQuery({ ...etcQueryKeys.getCreatorCash, enabled });
  return { cash: formatNumberWithCommas(Number(data?.balance)), refetch };
}
