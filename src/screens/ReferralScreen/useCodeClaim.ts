/*
 * Turns a press on the claim button into a reward claim, with an identity check first for a person
 * who isn't verified yet. `press` wraps its work in the gate, logs the press, then branches on
 * `isPASSVerified`; both branches end in `claim`, which sends the code and shows what it brought.
 * The mutation's own state supplies `isPending` and `errorText`, so `claim` reports nothing back.
 */
import dayjs from "dayjs";
import { useClaimReferralReward } from "@/features/referral/referral";
import { useGateAction } from "@/features/session/useGateAction";
import { useGetUserVerification, useRequestIdentityVerification } from "@/features/verification/verification";
import { NetworkError } from "@/services/http/NetworkError";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { logReferral } from "./logReferral";
import { showReferralRewardSheet } from "./showReferralRewardSheet";

const UNKNOWN_ERROR = "오류가 발생했어요";

/** Claims what a friend's code brings; who hasn't proved who they are does so on the way. */
export function useCodeClaim() {
  const { params } = useRootRoute<"ReferralScreen">();
  const { gateAction } = useGateAction();
  const { isPASSVerified, refetchStatus } = useGetUserVerification();
  const requestVerification = useRequestIdentityVerification();
  const { mutateAsync, isPending, error, reset } = useClaimReferralReward();

  async function claim(code: string) {
    // The rejection ends here because the mutation keeps it as `error`, which becomes `errorText`;
    // otherwise `void claim(code)` below would leave it unhandled.
    const reward = await mutateAsync(code).catch(() => undefined);
    if (!reward) return;
    await showReferralRewardSheet({
      pebbitAmount: reward.refereeRewardQuantity,
      expiryDate: dayjs(reward.rewardExpiredAt).format("YYYY.MM.DD"),
    });
  }

  return {
    isPASSVerified,
    refetchStatus,
    isPending,
    errorText: error ? (error instanceof NetworkError && error.userMessage) || UNKNOWN_ERROR : undefined,
    forgetError: reset,
    press(code: string) {
      // `gateAction` only builds the action, so it must still be called below. The redirect's
      // `refCode` is the pressed code and replaces one already in `params`.
      const act = gateAction(
        () => {
          logReferral("click_referral_pebbit_get_btn", {
            btn_type: isPASSVerified ? "pebbit_get" : "certification",
          });
          if (isPASSVerified) void claim(code);
          else requestVerification(() => claim(code));
        },
        { redirectUrl: { screen: "ReferralScreen", params: { ...params, refCode: code } } },
      );
      act();
    },
  };
}
