/*
 * Confirms in a bottom sheet that a reward has been paid out, with the amount and the date until
 * which it can be used. The sheet closes itself through the dismiss function it is given, and the
 * reason passed there tells the caller how it ended.
 */
import { useEffect } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { logReferral } from "../logReferral";
import { REFERRAL_IMAGE_URL } from "../REFERRAL_IMAGE_URL";

export type ReferralReward = {
  /**
   * A plain number; separators are added on display.
   */
  pebbitAmount: number;
  /** As it is shown. */
  expiryDate: string;
};

/**
 * expiryDate is inserted as received, so the caller must format it beforehand. The button passes
 * "confirmed" to dismiss, which sets this way of closing apart from the others.
 */
export function ReferralRewardBottomSheetContent({
  pebbitAmount,
  expiryDate,
  dismiss,
}: ReferralReward & { dismiss: (reason: string) => void }) {
  // The empty dependency list ties the log to mounting, so new props don't count as another
  // impression.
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
