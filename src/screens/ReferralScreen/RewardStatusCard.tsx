/*
 * Draws the bordered card that shows how many referral rewards the user has had this month, with
 * one row for each reward. The card takes its data from useGetReferralStatus and hands each entry
 * to RewardItem, which does nothing but format it. A failed request replaces the whole card with a
 * retry view, while loading keeps the card and adds a spinner under its heading.
 */
import dayjs from "dayjs";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ListFailure } from "@/components/common/lists/ListFailure";
import type { ReferralRewardEntry } from "@/features/referral/records";
import { useGetReferralStatus } from "@/features/referral/referral";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * Formats one reward without state of its own. A sequence of 2, a quantity of 1000 and a dDay of 3
 * give the labels "2회차", the quantity with thousands separators followed by "개", and "D-3". dDay
 * is printed as it comes, not worked out here from rewardExpiredAt.
 */
const RewardItem = ({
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

const styles = StyleSheet.create({ card: { borderWidth: 1, borderRadius: 12, padding: 20, gap: 16 } });

/**
 * The failure check comes after both hooks, because React needs the same hooks to run in the same
 * order on each render.
 */
export function RewardStatusCard() {
  const { rewards, monthlyReferralCount, monthlyLimit, isLoading, hasFailed, refetch } =
    useGetReferralStatus();
  const { colors } = useColors();
  if (hasFailed) return <ListFailure title="보상 현황을 불러오지 못했어요" onRetry={() => void refetch()} />;
  // Reaching the limit already counts as full: 50 of 50 turns the heading to the destructive
  // colour, 49 of 50 doesn't.
  const isFull = monthlyReferralCount >= monthlyLimit;
  // Used just when there is at least one reward; with an empty list the card shows an invitation
  // to start instead.
  const state = isFull ? "이번 달 초대 보상을 모두 받았어요" : "이번 달 초대 보상 현황이에요";
  return (
    <View style={[styles.card, { borderColor: colors.border }]}>
      <VStack gap={4}>
        <Typo weight="semibold" role="heading" fontColor={isFull ? "destructive" : "foreground"}>
          {isLoading ? "보상 현황" : `보상 현황 (${monthlyReferralCount}/${monthlyLimit}회)`}
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="mutedForeground">
          {rewards.length ? state : "친구를 초대하고 혜택을 받아보세요"}
        </Typo>
      </VStack>
      {isLoading && <ActivityIndicator color={colors.primary} />}
      {rewards.map((reward, index) => (
        <VStack key={reward._id} gap={16}>
          {index > 0 && <Divider />}
          <RewardItem reward={reward} />
        </VStack>
      ))}
    </View>
  );
}
