import { useQuery } from "@tanstack/react-query";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { etcQueryKeys } from "./etcQueryKeys";

/** What a creator has earned, as it is shown: absent until the first answer, 0 after a failure. */
export function useCash({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isPending, refetch } = useQuery({ ...etcQueryKeys.getCreatorCash, enabled });
  return { cash: isPending ? undefined : formatNumberWithCommas(Number(data?.balance ?? 0)), refetch };
}
