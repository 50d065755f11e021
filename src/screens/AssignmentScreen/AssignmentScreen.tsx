/*
 * Shows the badge page: representative and earned badges on top, open challenges with their
 * progress below. useAssignment holds the state and the handlers, and the screen spreads its
 * result into AssignmentList. That takes what the challenge rows need and passes the rest to
 * AssignmentListHeader, which splits it between RepresentativeBadge and SuccessBadgeList. It is
 * one vertical FlatList, with the badges as its header and loading and failures as its footer.
 */
import { useEffect } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Progress } from "@/components/common/design/Progress";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { RepresentativeBadgeRank } from "@/components/profile/RepresentativeBadge";
import type { Assignment } from "@/features/assignments/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { RepresentativeBadge, type RepresentativeBadgeProps } from "./RepresentativeBadge";
import { SuccessBadgeList, type SuccessBadgeListProps } from "./SuccessBadgeList";
import { type AssignmentState, createAssignmentLog, useAssignment } from "./useAssignment";

type AssignmentListItemProps = {
  item: Assignment;
  /**
   * The _id of the challenge whose reward is being claimed, undefined when no claim is running.
   * The rows share it, so one claim can block the buttons of the others.
   */
  receivingId?: string;
  onPressReceiveButton: (item: Assignment) => void;
};

const itemStyles = StyleSheet.create({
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

/**
 * One challenge row. With currentCount 3 and goalCount 12 the bar stands at 25 and the text reads
 * 3/12; a goal of 0 gives an empty bar instead of a division by zero. The right side holds a claim
 * button when the status is "ready", otherwise the size of the reward.
 */
function AssignmentListItem({ item, receivingId, onPressReceiveButton }: AssignmentListItemProps) {
  const { colors } = useColors();
  // The defaults replace undefined, not null. A row without counts shows 0/0.
  const { _id, title = "", currentCount = 0, goalCount = 0 } = item;
  // Without the first check, an item lacking an _id would equal an undefined receivingId and show
  // a spinner while nothing is being claimed. During a claim of "a", row "a" is loading and the
  // other ready rows are disabled.
  const isReceiving = receivingId !== undefined && receivingId === _id;
  return (
    <View style={[itemStyles.card, { borderColor: colors.border }]}>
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
          style={itemStyles.bar}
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
        <View style={itemStyles.reward}>
          <PebbitIcon width={24} height={24} />
          <Typo size="xs" weight="medium">{`${formatNumberWithCommas(item.pebbitQuantity)}개`}</Typo>
        </View>
      )}
    </View>
  );
}

/**
 * Decides which badge sections appear. The representative badge is hidden only if the earned
 * badges failed entirely and neither badge value is there. The earned list is hidden only if both
 * lists failed entirely, as the footer then reports it; if just the earned badges failed,
 * SuccessBadgeList shows its own retry. When successBadge is missing, an object built from
 * successAssignments takes its place, so the hint can still tell whether any badge was earned.
 */
const AssignmentListHeader = ({
  successBadge,
  successBadgeLoading,
  onPressRepresentativeBadge,
  representativeBadge,
  isFailureShown,
  ...list
}: RepresentativeBadgeProps & SuccessBadgeListProps & { isFailureShown: boolean }) => (
  <VStack gap={48}>
    {(successBadge || representativeBadge || list.successFailure !== "all") && (
      <RepresentativeBadge
        representativeBadge={representativeBadge}
        successBadge={successBadge ?? { assignments: list.successAssignments }}
        successBadgeLoading={successBadgeLoading}
        onPressRepresentativeBadge={onPressRepresentativeBadge}
      />
    )}
    {(isFailureShown || list.successFailure !== "all") && <SuccessBadgeList {...list} />}
  </VStack>
);

/**
 * Setting and removing the representative badge are left out, as neither the rows nor the header
 * call them; BadgeBottomSheet takes them.
 */
type AssignmentListProps = Omit<AssignmentState, "settingRepresentativeBadge" | "removeRepresentativeBadge">;

/**
 * Both grow: the content fills the screen when there are few rows, and the footer takes the height
 * left over, which gives loading and failure views room.
 */
const listStyles = StyleSheet.create({
  footer: { flexGrow: 1 },
  content: { flexGrow: 1, gap: 16, paddingVertical: 24, paddingHorizontal: 20 },
});

const Heading = () => (
  <VStack gap={12} mt={40}>
    <Typo size="lg" weight="semibold" role="heading">
      도전 과제
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray2">
      배지를 획득하여 페빗를 받아보세요
    </Typo>
  </VStack>
);

/**
 * The named props serve the challenge rows and the footer; whatever remains in header goes on to
 * AssignmentListHeader. successFailure is pulled out and handed over by name.
 */
function AssignmentList({
  challengingAssignments,
  hasNextChallengingPage,
  fetchNextChallengingPage,
  isLoading,
  challengingFailure,
  retryChallenging,
  receivingId,
  onPressReceiveButton,
  successFailure,
  ...header
}: AssignmentListProps) {
  // The heading is dropped when there are no open challenges, while the footer does not depend on
  // this and can still show loading or a failure.
  const hasOpen = challengingAssignments.length > 0;
  return (
    <FlatList
      data={challengingAssignments}
      keyExtractor={({ _id = "" }) => _id}
      renderItem={({ item }) => (
        <AssignmentListItem
          item={item}
          receivingId={receivingId}
          onPressReceiveButton={onPressReceiveButton}
        />
      )}
      ListHeaderComponent={
        <VStack>
          <AssignmentListHeader
            {...header}
            successFailure={successFailure}
            // If the whole list failed, the error is shown once, below.
            isFailureShown={challengingFailure !== "all"}
          />
          {hasOpen && <Heading />}
        </VStack>
      }
      ListFooterComponent={
        <>
          {isLoading && <ListLoading />}
          {challengingFailure === "all" && <ListFailure onRetry={retryChallenging} />}
          {challengingFailure === "next" && <NextPageFailure onRetry={retryChallenging} />}
        </>
      }
      ListFooterComponentStyle={listStyles.footer}
      onEndReached={() => hasNextChallengingPage && fetchNextChallengingPage()}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={listStyles.content}
    />
  );
}

/**
 * Shared by the hook and the page view log, so both report the same screen.
 */
const SCREEN_NAME = "AssignmentScreen";

export default function AssignmentScreen() {
  const assignment = useAssignment(SCREEN_NAME);
  // void makes the effect return undefined, because React would take any other return value for a
  // cleanup function.
  useEffect(() => void createAssignmentLog(SCREEN_NAME).viewPage(), []);
  return (
    <ScreenLayout>
      <TopNavigation back title="활동 배지" />
      <AssignmentList {...assignment} />
    </ScreenLayout>
  );
}
