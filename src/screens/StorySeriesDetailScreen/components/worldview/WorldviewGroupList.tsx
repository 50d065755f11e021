/*
 * Lists the cards of the selected category under a header with its name and total count. Paging
 * and retrying belong to the caller; a failure of the first load shows above the cards, one of a
 * later page below them.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { LateText } from "@/components/common/visuals/ShimmerSkeleton";
import type { StorySeriesAddonGroup } from "@/features/series/records";
import { WorldviewGroupCard } from "./WorldviewGroupCard";

type Props = {
  seriesId: string;
  categoryName: string;
  /**
   * Undefined until the count is known; the header then passes no text to `LateText`.
   */
  totalCount?: number;
  groups: StorySeriesAddonGroup[];
  failure?: "all" | "next";
  onRetry: () => void;
};

const styles = StyleSheet.create({
  list: { gap: 20, paddingHorizontal: SCREEN_PADDING_HORIZONTAL },
  header: { flexDirection: "row", gap: 6 },
  cards: { gap: 12 },
});

/**
 * The card key includes the category name because cards keep their ring position in state. A group
 * key that occurs in two categories would otherwise carry its position over.
 */
export const WorldviewGroupList = ({ seriesId, categoryName, totalCount, groups, ...props }: Props) => (
  <View style={styles.list}>
    <View style={styles.header}>
      <Typo size="lg" weight="semibold" accessibilityRole="header">
        {categoryName}
      </Typo>
      <LateText size="lg" weight="semibold" fontColor="lineGray3" barWidth={24}>
        {totalCount?.toString()}
      </LateText>
    </View>
    {props.failure === "all" && <ListFailure onRetry={props.onRetry} />}
    <View style={styles.cards}>
      {groups.map((group) => (
        <WorldviewGroupCard
          key={`${categoryName} ${group.groupKey}`}
          seriesId={seriesId}
          categoryName={categoryName}
          group={group}
        />
      ))}
    </View>
    {props.failure === "next" && <NextPageFailure onRetry={props.onRetry} />}
  </View>
);
