/*
 * Draws one challenge as a card with its badge, progress and reward, and reports a press on the
 * claim button to its parent.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Progress } from "@/components/common/design/Progress";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";
import { RepresentativeBadgeRank } from "@/components/profile/RepresentativeBadgeRank";
import type { Assignment } from "@/features/assignments/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

type Props = {
  item: Assignment;
  /**
   * Set while a reward is being claimed, to the _id of that challenge. It is compared with the
   * row's own _id to tell the spinner from a merely blocked button.
   */
  receivingId?: string;
  /**
   * Receives the whole item, and can be called only from a row whose status is "ready".
   */
  onPressReceiveButton: (item: Assignment) => void;
};

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
  bar: { height: 8, marginTop: 8 },
  reward: { width: 50, alignItems: "center", gap: 4 },
});

/** One badge that is still to be earned. */
export function AssignmentListItem({ item, receivingId, onPressReceiveButton }: Props) {
  const { colors } = useColors();
  // Missing counts become 0, but a null would pass through, as defaults apply to undefined alone.
  const { _id, title = "", currentCount = 0, goalCount = 0 } = item;
  // The undefined check keeps an item without an _id from matching when no claim is running.
  const isReceiving = receivingId !== undefined && receivingId === _id;
  // The bar takes a percentage: 5 of 20 gives 25, and a goal of 0 gives 0, because dividing would
  // yield NaN or Infinity. A long title is cut to one line and shrinks, so the rank beside it
  // keeps its place. While another row is being claimed this button is disabled, and the claimed
  // row shows loading instead.
  return (
    <View style={[styles.card, { borderColor: colors.border }]}>
      <Image uri={item.badgeUrl} width={36} height={36} />
      <VStack flex={1} gap={4}>
        <HStack alignItems="center" gap={4}>
          <Typo size="sm" weight="semibold" numberOfLines={1} style={{ flexShrink: 1 }}>
            {title}
          </Typo>
          <RepresentativeBadgeRank disabled rank={item.badgeRank} colors={item.badgeTitleColors} />
        </HStack>
        <Typo size="xs" leading="paragraph" fontColor="lineGray2">
          {item.description}
        </Typo>
        <Progress
          value={goalCount > 0 ? (currentCount / goalCount) * 100 : 0}
          accessibilityLabel={`${title} 진행도`}
          style={styles.bar}
        />
        <Typo size="xs" fontColor="lineGray2" mt={4}>
          {`${formatNumberWithCommas(currentCount)}/${formatNumberWithCommas(goalCount)}`}
        </Typo>
      </VStack>
      {item.status === "ready" ? (
        <Button
          label="받기"
          accessibilityLabel={`${title} 보상 받기`}
          size="small"
          variant="secondary"
          loading={isReceiving}
          disabled={receivingId !== undefined && !isReceiving}
          onPress={() => onPressReceiveButton(item)}
        />
      ) : (
        <View style={styles.reward}>
          <PebbitIcon width={24} height={24} />
          <Typo size="xs" weight="medium">{`${formatNumberWithCommas(item.pebbitQuantity)}개`}</Typo>
        </View>
      )}
    </View>
  );
}
