/*
 * Asks the user to verify their identity and offers the button that starts it. The press runs
 * through gateAction first, which is given this screen as its redirect target, and then on to the
 * verification request.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useGateAction } from "@/features/session/useGateAction";
import { useRequestIdentityVerification } from "@/features/verification/verification";
import { REFERRAL_IMAGE_URL } from "../REFERRAL_IMAGE_URL";
import { ReferralCard } from "./ReferralCard";

/** Codes are shown to people who have proved who they are. */
export function IdentityVerificationCard() {
  // The redirect carries empty params, so a refCode in the present route isn't passed along with
  // it.
  const { gateAction } = useGateAction({ defaultRedirectUrl: { screen: "ReferralScreen", params: {} } });
  const requestVerification = useRequestIdentityVerification();
  // gateAction is called during render and its result becomes the press handler. The inner arrow
  // function keeps press arguments from reaching requestVerification.
  return (
    <ReferralCard>
      <Image uri={REFERRAL_IMAGE_URL.IDENTITY} width={72} height={72} />
      <VStack gap={4} alignItems="center">
        <Typo weight="semibold" textAlign="center" role="heading">
          본인인증 후 확인할 수 있어요
        </Typo>
        <Typo size="sm" fontColor="mutedForeground" textAlign="center">
          PASS 인증 1회 필요
        </Typo>
      </VStack>
      <Button label="본인인증 하기" size="default" onPress={gateAction(() => requestVerification())} />
    </ReferralCard>
  );
}
