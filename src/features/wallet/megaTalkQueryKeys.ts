/*
 * Pairs each wallet read with its cache key, so that hooks can spread an entry into `useQuery` and
 * `refreshBalances` can invalidate by the same key.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getAttendance } from "./api/getAttendance";
import { getPebbitBalance } from "./api/getPebbitBalance";
import { getPebbitCosts } from "./api/getPebbitCosts";
import { getPebbitInfo } from "./api/getPebbitInfo";
import { getPebbitProducts } from "./api/getPebbitProducts";
import { getRewardPebbitCount } from "./api/getRewardPebbitCount";

export const megaTalkQueryKeys = createQueryKeys("@megaTalk", {
  getAttendance: { queryKey: null, queryFn: getAttendance },
  getPebbitBalance: { queryKey: null, queryFn: getPebbitBalance },
  getPebbitCosts: { queryKey: null, queryFn: getPebbitCosts },
  getPebbitInfo: { queryKey: null, queryFn: getPebbitInfo },
  getPebbitProducts: { queryKey: null, queryFn: getPebbitProducts },
  // The type is part of the key, so that the counts of different rewards don't overwrite each
  // other.
  getRewardPebbitCount: (type: string) => ({ queryKey: [type], queryFn: () => getRewardPebbitCount(type) }),
});
