import { createQueryKeys } from "@/services/query/createQueryKeys";
import { getReferralMyCode } from "./api/getReferralMyCode";
import { getReferralShareLink } from "./api/getReferralShareLink";
import { getReferralStatus } from "./api/getReferralStatus";

export const referralQueryKeys = createQueryKeys("@referral", {
  getMyCode: { queryKey: null, queryFn: getReferralMyCode },
  getShareLink: { queryKey: null, queryFn: getReferralShareLink },
  getStatus: { queryKey: null, queryFn: getReferralStatus },
});
