/*
 * Collects a few account facts into one flat profile object, from four queries that run side by
 * side; a query that is pending or has failed leaves a default or undefined in its own field and
 * does not hold up the others.
 */
import { useQuery } from "@tanstack/react-query";
import { getIsPassIdentityVerified, userQueryKeys } from "@/features/verification/verification";
import { getMegaTalkPaymentHistory } from "@/features/wallet/api";
import { megaTalkQueryKeys } from "@/features/wallet/balance";
import { getUpdateMetadata } from "@/platform/codePush";

async function getUpdateLabel(): Promise<string> {
  // A rejected lookup becomes null. Null, a failed install and an empty label then all end as
  // "none".
  const update = await getUpdateMetadata().catch(() => null);
  return (!update?.failedInstall && update?.label) || "none";
}

/** What helps the support staff to answer. */
export function useChannelTalkProfileData() {
  const { data: update = "none" } = useQuery({ queryKey: ["updateLabel"], queryFn: getUpdateLabel });
  const { data: verification } = useQuery(userQueryKeys.getUserVerification);
  const { data: pebbits } = useQuery(megaTalkQueryKeys.getPebbitInfo);
  // Asks for a page of one, since only the first history entry is read below.
  const { data: payments } = useQuery({
    queryKey: ["getMegaTalkPaymentHistory", "latest"],
    queryFn: () => getMegaTalkPaymentHistory({ limit: 1, page: 1, type: "all" }),
  });
  return {
    codepush_version: update,
    hasPaidPebbit: pebbits?.hasPaid ?? false,
    isPASSVerified: getIsPassIdentityVerified(verification),
    latestPaymentDate: payments?.histories?.[0]?.paymentDate,
  };
}
