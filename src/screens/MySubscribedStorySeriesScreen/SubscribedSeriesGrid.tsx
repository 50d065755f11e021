/*
 * Lays out subscribed series in three columns and logs which cards are seen and pressed. The grid
 * and its skeleton take their sizes from the same hook, so the cards keep their place when the
 * data replaces the placeholders. Paging and retry are left to the parent, which passes them in as
 * callbacks.
 */
import { Platform, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ImpressionLegendList } from "@/components/common/impressions/ImpressionLegendList";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { NextPageFailure } from "@/components/common/lists/ListFailure";
import { SeriesCard, SeriesCardSkeleton } from "@/components/series/SeriesCard";
import { getStoryImageSize } from "@/components/story/storyLayout";
import type { StorySeries } from "@/features/series/records";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";

/**
 * The measures below feed both the size calculation and the styles, so a change here moves the two
 * together.
 */
const COLUMN_COUNT = 3;
const COLUMN_GAP = 8;
const ROW_GAP = 16;
const PADDING_HORIZONTAL = 16;
const PADDING_VERTICAL = 20;
const PADDING_BOTTOM = 40;

/**
 * Works out the card size from the window, and the space to leave under the last row.
 */
function useSeriesGridLayout() {
  // The cap keeps cards from growing without limit on wide windows.
  const width = Math.min(useWindowFrame().width, MAX_MOBILE_SCREEN_WIDTH);
  const { bottom } = useSafeAreaInsets();
  // Takes off both side paddings and the two gaps between three columns. A width of 390 leaves 390
  // - 32 - 16 = 342, or 114 for each column.
  const room = width - 2 * PADDING_HORIZONTAL - COLUMN_GAP * (COLUMN_COUNT - 1);
  // The bottom inset is added on iOS only: an inset of 34 gives 74 there, while other platforms
  // keep 40.
  return {
    imageLength: getStoryImageSize(room / COLUMN_COUNT).imageWidth,
    paddingBottom: PADDING_BOTTOM + (Platform.OS === "ios" ? bottom : 0),
  };
}

type Props = {
  items: StorySeries[];
  fetchNextPage: () => void;
  hasNextPageFailed: boolean;
  onRetry: () => void;
};

/** Height of the name and description. */
const TEXT_HEIGHT = 110;

/**
 * The left margin is 12, not 16, because the list itself puts the other 4, half of a gap, before
 * the first column.
 */
const styles = StyleSheet.create({
  list: { flex: 1, marginLeft: PADDING_HORIZONTAL - COLUMN_GAP / 2 },
  cell: { paddingBottom: ROW_GAP },
});

/**
 * The estimated item size is the cover at 1.5 times its width plus the text: for a width of 114,
 * 171 + 110 = 281. The failure footer appears below the cards that are already loaded.
 */
export function SubscribedSeriesGrid({ items, fetchNextPage, hasNextPageFailed, onRetry }: Props) {
  const { imageLength, paddingBottom } = useSeriesGridLayout();
  const { addImpression, getImpId } = useImpressionTracker();
  // Impressions and clicks share this payload, so the two events can be compared field by field.
  // The index counts from 0 and the rank from 1.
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
  // The explicit width makes the columns come out right: at an image length of 114 it is 3 * 122 =
  // 366, and each column of 122 holds the card plus 4 on either side.
  return (
    <ImpressionLegendList
      // The list adds half of the gap to both sides of each column.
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
        // The impression id is logged and then stored under the series id, where getImpId finds it
        // when the card is pressed. That ties a click to the impression before it.
        log("imp_series_character_card", { series: item, index, impId });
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

/**
 * Plain views add no half gaps, so the skeleton uses the full padding of 16 and still starts at
 * the same left edge as the grid.
 */
const skeletonStyles = StyleSheet.create({
  grid: { gap: ROW_GAP, paddingTop: PADDING_VERTICAL, paddingHorizontal: PADDING_HORIZONTAL },
  row: { flexDirection: "row", gap: COLUMN_GAP },
});

/**
 * Names serve as keys, and their number sets how many rows are drawn.
 */
const SKELETON_ROWS = ["first", "second"];
/**
 * Gives [0, 1, 2], so the skeleton follows COLUMN_COUNT.
 */
const COLUMNS = [...Array(COLUMN_COUNT).keys()];

/**
 * Marked as busy and labelled, so that assistive technology can tell loading from an empty page.
 */
export function SubscribedSeriesGridSkeleton() {
  const { imageLength, paddingBottom } = useSeriesGridLayout();
  return (
    <View aria-busy aria-label="불러오는 중" style={[skeletonStyles.grid, { paddingBottom }]}>
      {SKELETON_ROWS.map((row) => (
        <View key={row} style={skeletonStyles.row}>
          {COLUMNS.map((column) => (
            <SeriesCardSkeleton key={column} imageLength={imageLength} />
          ))}
        </View>
      ))}
    </View>
  );
}
