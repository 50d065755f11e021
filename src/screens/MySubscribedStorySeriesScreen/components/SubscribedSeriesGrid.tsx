/*
 * Renders the grid of subscribed series and its analytics. Sizes come from useSeriesGridLayout,
 * items and paging from the parent, and the impression tracker links what was seen to what is
 * pressed later.
 */
import { StyleSheet, View } from "react-native";
import { ImpressionLegendList } from "@/components/common/impressions/ImpressionLegendList";
import { NextPageFailure } from "@/components/common/lists/ListFailure";
import { SeriesCard } from "@/components/series/SeriesCard";
import type { StorySeries } from "@/features/series/records";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import {
  COLUMN_COUNT,
  COLUMN_GAP,
  PADDING_HORIZONTAL,
  PADDING_VERTICAL,
  ROW_GAP,
  useSeriesGridLayout,
} from "./useSeriesGridLayout";

/**
 * `hasNextPageFailed` concerns later pages only; the grid has no state for a first load that
 * failed, so the parent has to deal with that before rendering it.
 */
type Props = {
  items: StorySeries[];
  fetchNextPage: () => void;
  hasNextPageFailed: boolean;
  onRetry: () => void;
};

/** Below the cover: two lines each of name and description. */
const TEXT_HEIGHT = 110;

/**
 * Half of a column gap is taken off the margin, 16 - 4 = 12, because the list adds that half
 * before its first column. The gap between rows is padding inside the cell.
 */
const styles = StyleSheet.create({
  list: { flex: 1, marginLeft: PADDING_HORIZONTAL - COLUMN_GAP / 2 },
  cell: { paddingBottom: ROW_GAP },
});

/**
 * `imageLength` sets the card, the list width and the estimated item size alike, so the three have
 * to be changed together.
 */
export function SubscribedSeriesGrid({ items, fetchNextPage, hasNextPageFailed, onRetry }: Props) {
  const { imageLength, paddingBottom } = useSeriesGridLayout();
  const { addImpression, getImpId } = useImpressionTracker();
  // Builds the same set of fields for both events. `impId` is optional because a press may come
  // with no stored impression.
  const log = (
    name: string,
    { series, index, impId }: { series: StorySeries; index: number; impId?: string },
  ) =>
    Analytics.logEvent(name, {
      character_type: deriveCharacterType(series),
      feature_name: "character",
      imp_id: impId,
      is_for_funnel: false,
      rank: index + 1,
      series_id: series._id,
      series_name: series.name,
      service_detail: "my_page",
    });
  // With an image length of 104 the list is 3 * (104 + 8) = 336 wide. Without this width, columns
  // would stretch with the parent and no longer match the cards.
  return (
    <ImpressionLegendList
      // Its columns take the whole width, with half of the gap on either side of each.
      style={[styles.list, { width: COLUMN_COUNT * (imageLength + COLUMN_GAP) }]}
      data={items}
      keyExtractor={({ _id }) => _id}
      numColumns={COLUMN_COUNT}
      columnWrapperStyle={{ columnGap: COLUMN_GAP }}
      estimatedItemSize={imageLength * 1.5 + TEXT_HEIGHT}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: PADDING_VERTICAL, paddingBottom }}
      onEndReachedThreshold={0.8}
      onEndReached={fetchNextPage}
      ListFooterComponent={hasNextPageFailed ? <NextPageFailure onRetry={onRetry} /> : null}
      onItemImpression={({ item, index, impId }) => {
        // The first card, at index 0, is logged with rank 1.
        log("imp_series_character_card", { series: item, index, impId });
        // Kept under the series id, the same key that the press handler looks up.
        addImpression(item._id, impId);
      }}
      renderItem={({ item, index }) => (
        <View style={styles.cell}>
          <SeriesCard
            series={item}
            isOwner={false}
            imageLength={imageLength}
            onPressTrack={() =>
              log("click_series_character_card", { series: item, index, impId: getImpId(item._id) })
            }
          />
        </View>
      )}
    />
  );
}
