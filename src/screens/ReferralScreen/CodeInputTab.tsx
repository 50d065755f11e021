/*
 * Shows the form for a friend's code until the time for entering one is over, then a card that
 * says so. The form's countdown reports the end through onExpire, which flips a local flag. A code
 * in the route's params brings this tab to the front.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { REFERRAL_IMAGE_URL } from "@/services/links/images";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CodeInputCountdown } from "./CodeInputCountdown";
import { ReferralCodeCard } from "./ReferralCodeCard";
import { ReferralCard, UsageGuide, useReportTabHeight } from "./tabParts";

/**
 * The epoch, 1970-01-01T00:00:00.000Z, is long past, so a countdown to it has no time left to
 * show.
 */
const EXPIRED_DATE = new Date(0).toISOString();

/**
 * Its countdown gets no onExpire, since the switch to this card has already happened.
 */
const ExpiredCodeCard = () => (
  <ReferralCard>
    <Image uri={REFERRAL_IMAGE_URL.EXPIRED} width={90} height={77} />
    <CodeInputCountdown expiresAt={EXPIRED_DATE} />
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

export function CodeInputTab({ jumpTo }: { jumpTo: (key: string) => void }) {
  const { refCode } = useRootRoute<"ReferralScreen">().params ?? {};
  // Goes from false to true once and stays there while the tab is mounted.
  const [isExpired, setExpired] = useState(false);
  const reportHeight = useReportTabHeight("codeInput");
  // Runs on mount and whenever refCode changes, so a code that arrives while the other tab is open
  // still leads the user here, provided this tab is mounted.
  useEffect(() => {
    if (refCode) jumpTo("codeInput");
  }, [refCode, jumpTo]);
  return (
    <View onLayout={reportHeight}>
      <VStack gap={48} ph={20} pt={24} pb={48}>
        {isExpired ? <ExpiredCodeCard /> : <ReferralCodeCard onExpire={() => setExpired(true)} />}
        <UsageGuide />
      </VStack>
    </View>
  );
}
