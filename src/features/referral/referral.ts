/*
 * Reads the user's invite code, share link and referral status, claims a friend's code and logs
 * what happens on the referral screen. The three read hooks share one set of query keys and fill
 * in defaults, so a screen never gets undefined for their values. Whether a code may still be
 * entered follows from the account's sign-up time. A claim has the balances read again when it
 * ends.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { userQueryKeys } from "@/features/verification/verification";
import { refreshBalances } from "@/features/wallet/balance";
import { Analytics } from "@/services/analytics/Analytics";
import { ApiInstance } from "@/services/http/ApiInstance";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { ReferralClaim, ReferralClaimResult, ReferralStatus } from "./records";

/** Time after sign-up in which an invite code can be entered. */
export const CODE_INPUT_MS = 24 * 60 * 60 * 1000;

/** Shown in texts. The granted amount comes from the server. */
export const REFERRAL_REWARD_PEBBIT = "2,000";

const getReferralMyCode = () => ApiInstance.TavioCash.get<{ inviteCode: string }>("/referral/my-code");

const getReferralShareLink = () => ApiInstance.TavioCash.get<{ shareUrl: string }>("/referral/share-link");

const getReferralStatus = () => ApiInstance.TavioCash.get<ReferralStatus>("/referral/status");

const postReferralClaimReward = (body: ReferralClaim) =>
  ApiInstance.TavioCash.post<ReferralClaimResult>("/referral/claim-reward", body);

/**
 * A null key means that the request takes no arguments, so all users of a query share one cache
 * entry.
 */
const referralQueryKeys = createQueryKeys("@referral", {
  getMyCode: { queryKey: null, queryFn: getReferralMyCode },
  getShareLink: { queryKey: null, queryFn: getReferralShareLink },
  getStatus: { queryKey: null, queryFn: getReferralStatus },
});

export function useGetReferralMyCode() {
  const { data, isLoading, isError, refetch } = useQuery(referralQueryKeys.getMyCode);
  // A code that was read before outlives a failed refetch: `hasFailed` needs an error and no data
  // at all.
  return { inviteCode: data?.inviteCode ?? "", isLoading, hasFailed: isError && !data, refetch };
}

export function useGetReferralShareLink() {
  const { data, isLoading, isError, refetch } = useQuery(referralQueryKeys.getShareLink);
  // The link follows the same rule, and is empty while there is none.
  return { shareUrl: data?.shareUrl ?? "", isLoading, hasFailed: isError && !data, refetch };
}

/**
 * Used only while the server's own limit isn't known.
 */
const MONTHLY_LIMIT = 50;

export function useGetReferralStatus() {
  const { data, isLoading, isError, refetch } = useQuery(referralQueryKeys.getStatus);
  // Before the first answer this reads as no rewards and 0 of 50. A limit of 0 from the server is
  // kept, since `??` replaces only null and undefined.
  return {
    rewards: data?.rewards ?? [],
    monthlyReferralCount: data?.monthlyReferralCount ?? 0,
    monthlyLimit: data?.monthlyLimit ?? MONTHLY_LIMIT,
    isLoading,
    hasFailed: isError && !data,
    refetch,
  };
}

/** Whether the account is new enough to enter an invite code. */
export function useIsEligibleForCodeInput() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  // Asks again on every mount, even if the cached record still counts as fresh. Signed out,
  // neither query runs.
  const options = { enabled: isSignedIn, refetchOnMount: "always" } as const;
  const account = useQuery({ ...userQueryKeys.getUserInfo, ...options });
  const onboarding = useQuery({ ...etcQueryKeys.getHasOnboarding, ...options });
  // A disabled query still gives out what is cached, so without this check the last account's data
  // would show after signing out.
  const info = isSignedIn ? account.data : undefined;
  const hasOnboarding = isSignedIn ? onboarding.data?.hasOnboarding : undefined;
  // Evaluated once per response: the countdown on screen handles the expiry.
  const isEligible = useMemo(
    () => info?.createdAt !== undefined && Date.now() - Date.parse(info.createdAt) < CODE_INPUT_MS,
    [info],
  );
  // `isReady` waits for both records and for running refetches, so nobody acts on a cached answer
  // that is about to change. `isEligible` holds at 23 hours (82,800,000 of 86,400,000 ms), but not
  // at exactly 24, nor without a sign-up time.
  return {
    hasOnboarding,
    isEligible,
    isLoading: isSignedIn && account.isLoading,
    isReady:
      info !== undefined && hasOnboarding !== undefined && !account.isFetching && !onboarding.isFetching,
  };
}

export function useClaimReferralReward() {
  const queryClient = useQueryClient();
  // `onSettled` runs after a refusal too. The mutation doesn't wait for the balances, as `void`
  // gives it no promise.
  return useMutation({
    mutationFn: (code: string) => postReferralClaimReward({ inviteCode: code }),
    onSettled: () => void refreshBalances(queryClient),
  });
}

type ReferralEvent =
  | "view_referral_page"
  | "imp_referral_alert_modal"
  | "imp_scroll_to_top_btn"
  | "click_scroll_to_top_btn"
  | "click_referral_share_btn"
  | "click_referral_pebbit_get_btn"
  | "imp_referral_pebbit_complete_modal";

/**
 * The fixed fields come after `details` and win: a `screen_name` passed in is overwritten.
 */
export const logReferral = (name: ReferralEvent, details: Record<string, string | undefined> = {}) =>
  Analytics.logEvent(name, {
    ...details,
    feature_name: "referral",
    screen_name: "ReferralScreen",
    service_detail: "my_page",
  });
