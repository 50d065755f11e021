/*
 * Shows this month's referral count against its limit and lists the rewards received.
 * useGetReferralStatus supplies the data and RewardItem draws each entry, with dividers between
 * them. On failure a retry view stands in for the card.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useGetReferralStatus } from "@/features/referral/referral";
import { RewardItem } from "./RewardItem";

const styles = StyleSheet.create({ card: { borderWidth: 1, borderRadius: 12, padding: 20, gap: 16 } });

/** What the invitations of this month have brought. */
export function RewardStatusCard() {
  // rewards is read for its length and mapped even while loading, so the hook has to supply an
  // array at that point too.
  const { rewards, monthlyReferralCount, monthlyLimit, isLoading, hasFailed, refetch } =
    useGetReferralStatus();
  const { colors } = useColors();
  if (hasFailed) return <ListFailure title="보상 현황을 불러오지 못했어요" onRetry={() => void refetch()} />;
  // The limit itself counts as full, so 50 of 50 is full and 49 of 50 isn't.
  const isFull = monthlyReferralCount >= monthlyLimit;
  // Seen when rewards exist; an empty list gets the invitation text, whatever the count.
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
