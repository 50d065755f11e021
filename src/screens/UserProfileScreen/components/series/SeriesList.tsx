/*
 * Lists a person's series in a card grid that loads page by page, with a sort header, a skeleton
 * and an empty state. The chosen sort feeds the query, the header and the current_filter of the
 * events. A card that comes into view is logged and its impression id is kept, so that a later
 * press on the same series can report that id too. The owner also gets a way to create a series,
 * from the empty state or from a floating button.
 */
import { range } from "es-toolkit/math/range";
import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { TabbedPageButton } from "@/components/common/tabs/TabbedPage";
import { getGridFrame } from "@/components/content/grid/CardGrid";
import { SeriesCard, SeriesCardSkeleton } from "@/components/series/SeriesCard";
import { useStoryGridLayout } from "@/components/story/storyLayout";
import { useInfiniteUserStorySeries } from "@/features/series/queries";
import type { StorySeries } from "@/features/series/records";
import { STORY_SERIES_SORT_LABEL } from "@/features/series/seriesTables";
import type { UserProfile } from "@/features/userProfile/records";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { ProfileCardGrid } from "../ProfileCardGrid";
import { EmptySeries } from "./EmptySeries";
import { SeriesListHeader, type SeriesSort } from "./SeriesListHeader";
import { useCreateSeries } from "./useCreateSeries";
import { useOwnStoryCount } from "./useOwnStoryCount";

type Props = { userProfile: UserProfile; isOwner: boolean };

/**
 * Shared by the skeleton and the real grid, so that rows keep their distance when the cards
 * replace the placeholders.
 */
const ROW_GAP = 16;

const styles = StyleSheet.create({
  skeleton: { gap: ROW_GAP },
  row: { flexDirection: "row", gap: SEPARATOR_WIDTH },
});

/** The tab of somebody's series. Their author begins new ones here. */
export function SeriesList({ userProfile: { userId, nickname }, isOwner }: Props) {
  const { width } = useWindowFrame();
  // Series use the column layout of stories. Its columnCount shapes the skeleton, two rows of that
  // many cards, and its imageWidth sizes placeholders and cards alike.
  const columns = useStoryGridLayout();
  const { columnCount, imageWidth } = columns;
  const [sort, setSort] = useState<SeriesSort>("createdAt.desc");
  const { items, firstPage, isLoading, isFetching, failure, retry, fetchNextPage } =
    useInfiniteUserStorySeries({ userId, sort });
  // Undefined until the first page is there. Both undefined and 0 hide the floating button below;
  // at 0 the owner is offered creation by the empty state instead.
  const totalCount = firstPage?.totalCount;
  // seriesCount is the number of items loaded so far, not the total: with 20 of 45 loaded it is
  // 20. useOwnStoryCount is a hook and runs for visitors too, with its query switched off by the
  // flag.
  const createSeries = useCreateSeries({
    nickname,
    seriesCount: items.length,
    ownStoryCount: useOwnStoryCount(isOwner),
  });
  const { addImpression, getImpId } = useImpressionTracker();

  // Builds the same properties for impressions and clicks, so the two can be matched by imp_id.
  // The rank counts from one: the card at index 0 is logged as 1.
  const log = (event: string, series: StorySeries, index: number, impId?: string) =>
    Analytics.logEvent(event, {
      character_count: series.storyIds.length,
      character_type: deriveCharacterType(series),
      character_user_nickname: nickname,
      current_filter: STORY_SERIES_SORT_LABEL[sort],
      feature_name: "character",
      imp_id: impId,
      is_for_funnel: false,
      is_owner: isOwner,
      is_published: series.visibility === "public",
      rank: index + 1,
      series_id: series._id,
      series_name: series.name,
      service_detail: "home",
      tab_name: "series",
    });

  return (
    <>
      <ProfileCardGrid
        works={items}
        columns={columns}
        renderCard={(series, index) => (
          <SeriesCard
            series={series}
            isOwner={isOwner}
            imageLength={imageWidth}
            onPressTrack={() => log("click_series_character_card", series, index, getImpId(series._id))}
          />
        )}
        onCardSeen={(series, index, impId) => {
          log("imp_series_character_card", series, index, impId);
          // Stored under the series id, the key by which onPressTrack looks the impression up.
          addImpression(series._id, impId);
        }}
        header={<SeriesListHeader totalCount={totalCount} sort={sort} onSelectSort={setSort} />}
        skeleton={
          <View style={[getGridFrame(width, columns), styles.skeleton]}>
            {range(2).map((row) => (
              <View key={row} style={styles.row}>
                {range(columnCount).map((column) => (
                  <SeriesCardSkeleton key={column} imageLength={imageWidth} />
                ))}
              </View>
            ))}
          </View>
        }
        empty={<EmptySeries nickname={nickname} onPressCreate={isOwner ? createSeries : undefined} />}
        rowGap={ROW_GAP}
        isLoading={isLoading}
        isFetching={isFetching}
        failure={failure}
        retry={retry}
        fetchNextPage={fetchNextPage}
      />
      {isOwner && Boolean(totalCount) && (
        <TabbedPageButton icon={Plus} accessibilityLabel="새 시리즈" onPress={createSeries} />
      )}
    </>
  );
}
