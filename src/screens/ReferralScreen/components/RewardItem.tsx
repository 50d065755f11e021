/*
 * Draws one reward as two rows: its number and expiry date above, its amount and remaining days
 * below. It holds no state and fetches nothing.
 */
import dayjs from "dayjs";
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import type { ReferralRewardEntry } from "@/features/referral/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * rewardExpiredAt is parsed by dayjs and shown as year, month and day, so the time of day is
 * dropped. The remaining days come ready in dDay: 3 gives "D-3", and 0 gives "D-0".
 */
export const RewardItem = ({
  reward: { sequence, rewardExpiredAt, rewardQuantity, dDay },
}: {
  reward: ReferralRewardEntry;
}) => (
  <VStack gap={14}>
    <HStack justifyContent="space-between" alignItems="center">
      <Typo size="sm" weight="medium">{`${sequence}회차`}</Typo>
      <Typo size="xs" fontColor="mutedForeground">
        {`유효기간: ${dayjs(rewardExpiredAt).format("YYYY.MM.DD")}`}
      </Typo>
    </HStack>
    <HStack justifyContent="space-between" alignItems="center">
      <Badge
        label={`${formatNumberWithCommas(rewardQuantity)}개`}
        size="medium"
        leftElement={<PebbitIcon width={16} height={16} />}
        textColor="yellowStroke"
        bgColor="yellowForeground"
      />
      <Badge label={`D-${dDay}`} size="large" textColor="brand" bgColor="brandForeground" />
    </HStack>
  </VStack>
);
