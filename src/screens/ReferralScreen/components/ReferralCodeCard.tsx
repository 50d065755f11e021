/*
 * Lets a new user type a friend's code, or takes it from the route's refCode, and submits it
 * through useCodeClaim. That hook supplies the verification state, the pending flag and the error
 * text; this card holds just the typed code. The deadline is worked out from the account's
 * creation time and drives the countdown, whose end is passed up through onExpire.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { CODE_INPUT_MS } from "@/features/referral/referral";
import { userQueryKeys } from "@/features/verification/verification";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { REFERRAL_IMAGE_URL } from "../REFERRAL_IMAGE_URL";
import { useCodeClaim } from "../useCodeClaim";
import { useIsTabFocused } from "../useIsTabFocused";
import { CodeInputCountdown } from "./CodeInputCountdown";
import { ReferralCard } from "./ReferralCard";

/**
 * Limits typed and linked codes alike, and the button stays disabled until the length matches
 * exactly.
 */
const CODE_LENGTH = 8;

const getDeadline = (createdAt?: string) => {
  // Date.parse gives NaN for an empty or malformed string, so an unknown creation time yields
  // undefined and no countdown is drawn. Without that check toISOString would throw a RangeError.
  const time = Date.parse(createdAt ?? "");
  return Number.isNaN(time) ? undefined : new Date(time + CODE_INPUT_MS).toISOString();
};

export function ReferralCodeCard({ onExpire }: { onExpire: () => void }) {
  const { refCode } = useRootRoute<"ReferralScreen">().params ?? {};
  const [code, setCode] = useState(refCode?.slice(0, CODE_LENGTH) ?? "");
  const { isPASSVerified, refetchStatus, isPending, errorText, forgetError, press } = useCodeClaim();
  // enabled: false stops this observer from fetching on its own; it reads user info already in the
  // query cache and renders again when that entry changes.
  const expiresAt = getDeadline(useQuery({ ...userQueryKeys.getUserInfo, enabled: false }).data?.createdAt);
  const isFocused = useIsTabFocused("codeInput");

  // As an effect event it calls the latest forgetError without being a dependency, so the effect
  // below runs for a new refCode and not after each render. Cutting to CODE_LENGTH is needed here
  // because the input's maxLength limits typing, not values set from code.
  const takeCode = useEffectEvent((next: string) => {
    setCode(next.slice(0, CODE_LENGTH));
    forgetError();
  });
  // Overwrites whatever has been typed when another link arrives. The useState above reads refCode
  // just for the first render.
  useEffect(() => {
    if (refCode) takeCode(refCode);
  }, [refCode]);
  // Who has proved it elsewhere sees so on coming back.
  useEffect(() => {
    // Runs while the status is false or still undefined, and stops asking once the user is
    // verified.
    if (isFocused && !isPASSVerified) void refetchStatus();
  }, [isFocused, isPASSVerified, refetchStatus]);

  return (
    <ReferralCard>
      <Image uri={REFERRAL_IMAGE_URL.CODE} width={120} height={(120 * 77) / 90} />
      {expiresAt && <CodeInputCountdown expiresAt={expiresAt} onExpire={onExpire} />}
      <VStack alignSelf="stretch" gap={8}>
        <Input
          value={code}
          onChangeText={(text) => {
            setCode(text);
            // An error belongs to the code that was submitted, so the first edit clears it.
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
