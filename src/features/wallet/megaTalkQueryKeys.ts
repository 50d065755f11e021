import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getPebbitBalance } from "./getPebbitBalance";
import { getPebbitCosts } from "./getPebbitCosts";
import { getPebbitInfo } from "./getPebbitInfo";
import { getPebbitProducts } from "./getPebbitProducts";
import { getRewardPebbitCount } from "./getRewardPebbitCount";

export const megaTalkQueryKeys = createQueryKeys("@megaTalk", {
  getPebbitBalance: { queryKey: null, queryFn: getPebbitBalance },
  getPebbitCosts: { queryKey: null, queryFn: getPebbitCosts },
  getPebbitInfo: { queryKey: null, queryFn: getPebbitInfo },
  getPebbitProducts: { queryKey: null, queryFn: getPebbitProducts },
  getRewardPebbitCount: (type: string) => ({ queryKey: [type], queryFn: () => getRewardPebbitCount(type) }),
});
