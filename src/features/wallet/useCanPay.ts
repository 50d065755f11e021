import { useQueryClient } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";
import type { PebbitInfo } from "./records";

/**
 * Whether there is enough for something. More may have been bought on another device: nobody is told that there is too
 * little before the server has been asked anew. A balance that nobody knows is for it to judge.
 */
export function useCanPay() {
  const queryClient = useQueryClient();
  return async (price: number): Promise<boolean> => {
    const query = megaTalkQueryKeys.getPebbitInfo;
    const known = queryClient.getQueryData<PebbitInfo>(query.queryKey);
    if (!known || known.quantity >= price) return true;
    const current = await queryClient.fetchQuery({ ...query, staleTime: 0 }).catch(() => undefined);
    return !current || current.quantity >= price;
  };
}
