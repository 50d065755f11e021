import { useQuery } from "@tanstack/react-query";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { etcQueryKeys } from "./etcQueryKeys";

/** Formatted earnings of a creator: undefined while loading, 0 after an error. */
export function useCash({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isPending, refetch } = useQuery({ ...etcQueryKeys.getCreatorCash, enabled });
  return { cash: isPending ? undefined : formatNumberWithCommas(Number(data?.balance ?? 0)), refetch };
}
