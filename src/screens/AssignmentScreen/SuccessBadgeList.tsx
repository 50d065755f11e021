/*
 * Shows the earned badges under a heading, in one of two layouts chosen by their count. Up to four
 * badges are drawn from successAssignments as a wrapping grid, padded with empty circles. Beyond
 * that, groupedSuccessAssignments feeds a sideways list in which each group forms a column.
 * Loading further pages and reporting their failure happen in the sideways list.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { RepresentativeBadgeTitle } from "@/components/profile/RepresentativeBadge";
import type { Assignment } from "@/features/assignments/records";
import { renderSidewaysScroll } from "@/platform/renderSidewaysScroll";
import type { AssignmentState } from "./useAssignment";

type Props = { item: Assignment; onPressSuccessBadge: (badge: Assignment) => void };

/**
 * Used by both layouts, so it sets no width of its own and leaves that to the column around it.
 */
const SuccessBadgeItem = ({ item, onPressSuccessBadge }: Props) => (
  <VStack.Pressable
    role="button"
    accessibilityLabel={item.title}
    alignItems="center"
    gap={8}
    pv={16}
    ph={4}
    onPress={() => onPressSuccessBadge(item)}
  >
    <Image uri={item.badgeUrl} width={47} height={47} />
    <RepresentativeBadgeTitle title={item.title ?? ""} colors={item.badgeTitleColors} rank={item.badgeRank} />
  </VStack.Pressable>
);

export type SuccessBadgeListProps = Pick<
  AssignmentState,
  | "groupedSuccessAssignments"
  | "successAssignments"
  | "hasNextSuccessPage"
  | "fetchNextSuccessPage"
  | "successAssignmentsLength"
  | "successFailure"
  | "retrySuccess"
  | "onPressSuccessBadge"
>;

/**
 * Equals the left and right padding of 20 in the list that holds this section, so the two must
 * change together. A window 400 wide leaves 360, or 120 for each column of the sideways list.
 */
const HORIZONTAL_PADDING = 40;
/**
 * Sets the column width in both layouts and how many places the first grid row has.
 */
const COLUMNS = 3;
/** Longer lists scroll horizontally in two rows. */
const MAX_GRID_ITEMS = 4;

/**
 * A radius of half the size makes the placeholder a circle.
 */
const styles = StyleSheet.create({
  empty: { width: 52, height: 52, borderRadius: 26, marginVertical: 16 },
});

export function SuccessBadgeList({
  groupedSuccessAssignments,
  successAssignments,
  hasNextSuccessPage,
  fetchNextSuccessPage,
  successAssignmentsLength: count,
  successFailure,
  retrySuccess,
  onPressSuccessBadge,
}: SuccessBadgeListProps) {
  const { width } = useWindowFrame();
  const { colors } = useColors();
  // Must come before the count check, since a failed first load can leave the count at zero and
  // the retry would then never appear.
  if (successFailure === "all") return <ListFailure onRetry={retrySuccess} />;
  // With no badges the heading goes too, and RepresentativeBadge carries the hint.
  if (!count) return null;

  // Fills up the first row: one badge gets two circles, two get one, three get none. For four
  // badges the difference is -1, which Math.max raises to 0.
  const emptyCells = Array.from({ length: Math.max(0, COLUMNS - count) }, (_, cell) => cell);
  // Grid columns give up 2 of the width before dividing: 358 / 3 is about 119.3 in a window 400
  // wide, so three of them stay within 360 and rounding does not push the third to the next row. A
  // fourth badge wraps. In the sideways list, onEndReached asks for more only while
  // hasNextSuccessPage is true.
  return (
    <VStack gap={12}>
      <Typo size="lg" weight="semibold" role="heading">
        달성 배지
      </Typo>
      {count > MAX_GRID_ITEMS ? (
        <FlatList
          horizontal
          renderScrollComponent={renderSidewaysScroll}
          data={groupedSuccessAssignments}
          keyExtractor={(pair) => pair.map(({ _id }) => _id).join("_")}
          renderItem={({ item: pair }) => (
            <VStack width={(width - HORIZONTAL_PADDING) / COLUMNS}>
              {pair.map((item) => (
                <SuccessBadgeItem key={item._id} item={item} onPressSuccessBadge={onPressSuccessBadge} />
              ))}
            </VStack>
          )}
          ListFooterComponent={
            successFailure === "next" ? <NextPageFailure onRetry={retrySuccess} /> : undefined
          }
          onEndReached={() => hasNextSuccessPage && fetchNextSuccessPage()}
          showsHorizontalScrollIndicator={false}
        />
      ) : (
        <HStack flexWrap="wrap" justifyContent="space-between" width={width - HORIZONTAL_PADDING}>
          {successAssignments.map((item) => (
            <VStack key={item._id} width={(width - HORIZONTAL_PADDING - 2) / COLUMNS}>
              <SuccessBadgeItem item={item} onPressSuccessBadge={onPressSuccessBadge} />
            </VStack>
          ))}
          {emptyCells.map((cell) => (
            <VStack key={cell} flex={1} alignItems="center">
              <View style={[styles.empty, { backgroundColor: colors.accent }]} />
            </VStack>
          ))}
        </HStack>
      )}
    </VStack>
  );
}
