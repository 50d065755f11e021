/*
 * Takes an invite code, by hand or from the route's params, and claims the reward for it. A press
 * goes through the session gate, then through identity verification if that is still to be done,
 * then to the claim, and ends in a sheet showing the reward. A failed claim comes back as a text
 * under the input and is forgotten at the next edit. The deadline is worked out from the cached
 * sign-up time, and its countdown tells the parent when to replace the card.
 */
import { useQuery } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useEffect, useEffectEvent, useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { CODE_INPUT_MS, logReferral, useClaimReferralReward } from "@/features/referral/referral";
import { useGateAction } from "@/features/session/useGateAction";
import {
  useGetUserVerification,
  useRequestIdentityVerification,
  userQueryKeys,
} from "@/features/verification/verification";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { NetworkError } from "@/services/http/errors";
import { REFERRAL_IMAGE_URL } from "@/services/links/images";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CodeInputCountdown } from "./CodeInputCountdown";
import { ReferralCard, useIsTabFocused } from "./tabParts";

type ReferralReward = {
  pebbitAmount: number;
  /** Formatted. */
  expiryDate: string;
};

function ReferralRewardBottomSheetContent({
  pebbitAmount,
  expiryDate,
  dismiss,
}: ReferralReward & { dismiss: (reason: string) => void }) {
  // The empty dependency list ties the log to the mount of the sheet's content. void makes the
  // effect return undefined, because React would treat a returned value as a cleanup function.
  useEffect(() => void logReferral("imp_referral_pebbit_complete_modal"), []);
  return (
    <VStack ph={20} pb={20} gap={24}>
      <VStack alignItems="center" gap={16}>
        <Image uri={REFERRAL_IMAGE_URL.REWARD} width={90} height={60} />
        <VStack alignItems="center" gap={8}>
          <Typo size="xl" weight="semibold" textAlign="center" role="heading">
            {`페빗 ${formatNumberWithCommas(pebbitAmount)}개 지급 완료`}
          </Typo>
          <Typo size="sm" fontColor="lineGray1" textAlign="center">
            수령 후 3일 이내에 사용해주세요
          </Typo>
        </VStack>
        <VStack bgColor="muted" borderRadius={8} ph={16} pv={10}>
          <Typo size="sm" weight="medium">{`사용 기한: ${expiryDate}까지`}</Typo>
        </VStack>
      </VStack>
      <Button label="확인" size="large" fullWidth onPress={() => dismiss("confirmed")} />
    </VStack>
  );
}

/** Resolves to "confirmed" or "dismissed". */
const showReferralRewardSheet = (reward: ReferralReward) =>
  showSnackBottomSheet({
    content: ({ dismiss }) => <ReferralRewardBottomSheetContent {...reward} dismiss={dismiss} />,
  });

/**
 * Stands in when an error isn't a NetworkError or has no userMessage to show.
 */
const UNKNOWN_ERROR = "오류가 발생했어요";

/** Claims the reward of an invite code, after an identity verification if needed. */
function useCodeClaim() {
  const { params } = useRootRoute<"ReferralScreen">();
  const { gateAction } = useGateAction();
  const { isPASSVerified, refetchStatus } = useGetUserVerification();
  const requestVerification = useRequestIdentityVerification();
  const { mutateAsync, isPending, error, reset } = useClaimReferralReward();

  // Settles after the reward sheet is closed, or at once when the claim has failed. It doesn't
  // reject because of a failed claim.
  async function claim(code: string) {
    // The rejection can be dropped here because the mutation keeps the same error, and errorText
    // is made from that.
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
      // gateAction only builds the handler, and act() below runs it. The typed code goes into the
      // redirect params as refCode, so a return through them fills the input again.
      const act = gateAction(
        () => {
          logReferral("click_referral_pebbit_get_btn", {
            btn_type: isPASSVerified ? "pebbit_get" : "certification",
          });
          // An unknown status counts as not verified, in the log above and in the button's label
          // as well, so the three agree. The callback holds the code as it was at the press, even
          // if the input changes during verification.
          if (isPASSVerified) void claim(code);
          else requestVerification(() => claim(code));
        },
        { redirectUrl: { screen: "ReferralScreen", params: { ...params, refCode: code } } },
      );
      act();
    },
  };
}

/**
 * Shared by the cut of a linked code, the input's maxLength and the button, which is disabled at
 * any other length.
 */
const CODE_LENGTH = 8;

/**
 * A date that can't be parsed gives NaN, on which toISOString would throw, so the result is
 * undefined and the card leaves the countdown out.
 */
const getDeadline = (createdAt?: string) => {
  const time = Date.parse(createdAt ?? "");
  return Number.isNaN(time) ? undefined : new Date(time + CODE_INPUT_MS).toISOString();
};

export function ReferralCodeCard({ onExpire }: { onExpire: () => void }) {
  const { refCode } = useRootRoute<"ReferralScreen">().params ?? {};
  // Covers a code that is there at the first render, so ABCDEFGHIJ starts as ABCDEFGH. Later codes
  // come in through the effect below.
  const [code, setCode] = useState(refCode?.slice(0, CODE_LENGTH) ?? "");
  const { isPASSVerified, refetchStatus, isPending, errorText, forgetError, press } = useCodeClaim();
  // With enabled: false this only watches the cache and starts no request by itself. Until the
  // user info is there, no countdown is mounted and onExpire can't be called.
  const expiresAt = getDeadline(useQuery({ ...userQueryKeys.getUserInfo, enabled: false }).data?.createdAt);
  const isFocused = useIsTabFocused("codeInput");

  // An effect event sees the latest forgetError without being a dependency. The effect below
  // therefore runs only when refCode changes and doesn't write over what the user has typed since.
  const takeCode = useEffectEvent((next: string) => {
    setCode(next.slice(0, CODE_LENGTH));
    forgetError();
  });
  useEffect(() => {
    if (refCode) takeCode(refCode);
  }, [refCode]);
  // The user may have been verified elsewhere.
  useEffect(() => {
    // Asks when the tab gains focus, and stops asking once the status is verified.
    if (isFocused && !isPASSVerified) void refetchStatus();
  }, [isFocused, isPASSVerified, refetchStatus]);

  // The picture keeps a ratio of 90 to 77: at a width of 120 its height is 120 * 77 / 90, about
  // 102.7.
  return (
    <ReferralCard>
      <Image uri={REFERRAL_IMAGE_URL.CODE} width={120} height={(120 * 77) / 90} />
      {expiresAt && <CodeInputCountdown expiresAt={expiresAt} onExpire={onExpire} />}
      <VStack alignSelf="stretch" gap={8}>
        <Input
          value={code}
          onChangeText={(text) => {
            setCode(text);
            // While a claim is running there is no error, so typing leaves the mutation alone. A
            // reset at that point would drop the pending state and the button's loading look with
            // it.
            if (errorText) forgetError();
          }}
          maxLength={CODE_LENGTH}
          autoCapitalize="characters"
          autoCorrect={false}
          placeholder="8자리 코드를 입력해 주세요"
          accessibilityLabel="추천인 코드"
          clearable={false}
          textAlign="center"
          state={errorText ? "error" : "enabled"}
        />
        {errorText && (
          <Typo size="sm" leading="paragraph" fontColor="destructive" textAlign="center" role="alert">
            {errorText}
          </Typo>
        )}
      </VStack>
      <Button
        label={isPASSVerified ? "페빗 받기" : "본인 인증하고 페빗 받기"}
        size="large"
        fullWidth
        loading={isPending}
        disabled={code.length !== CODE_LENGTH}
        onPress={() => press(code)}
      />
    </ReferralCard>
  );
}
