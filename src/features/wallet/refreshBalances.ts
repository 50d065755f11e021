import type { QueryClient } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";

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
