/*
 * Takes the place of the code entry card after the deadline, with a countdown fed a date long past
 * and a text saying that codes can no longer be entered.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { REFERRAL_IMAGE_URL } from "../REFERRAL_IMAGE_URL";
import { CodeInputCountdown } from "./CodeInputCountdown";
import { ReferralCard } from "./ReferralCard";

/**
 * The epoch, 1970-01-01T00:00:00.000Z, lies before any present time, so the countdown needs no
 * real deadline and this card needs no props.
 */
const LONG_AGO = new Date(0).toISOString();

export const ExpiredCodeCard = () => (
  <ReferralCard>
    <Image uri={REFERRAL_IMAGE_URL.EXPIRED} width={90} height={77} />
    <CodeInputCountdown expiresAt={LONG_AGO} />
    <VStack gap={4} alignItems="center">
      <Typo weight="semibold" textAlign="center" role="heading">
        코드 입력 기간이 만료되었어요
      </Typo>
      <Typo size="sm" leading="paragraph" fontColor="mutedForeground" textAlign="center">
        {"가입 후 24시간이 지나\n추천인 코드를 입력할 수 없어요"}
      </Typo>
    </VStack>
  </ReferralCard>
);
