import { StyleSheet, View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { CardGrid } from "@/components/content/grid/CardGrid";
import { SeriesCard } from "@/components/series/SeriesCard";
import { getStoryImageSize } from "@/components/story/getStoryImageSize";
import { computeImageWidth } from "@/components/story/useStoryGridLayout";
import { useSearchDoneLogger } from "@/features/search/analytics/useSearchDoneLogger";
import { storySeriesInfiniteQueries } from "@/features/series/storySeriesInfiniteQueries";
import { toSeriesCardData } from "@/features/series/toSeriesCardData";
import { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "../results/ResultTabProps";
import { SearchContentFooter } from "../results/SearchContentFooter";
import { SearchContentHeader } from "../results/SearchContentHeader";
import { SearchResultFrame } from "../results/SearchResultFrame";
import { useSeriesCards } from "./useSeriesCards";

const COLUMNS = 3;
const TITLE_HEIGHT = 50;

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
  header: { paddingTop: 24, paddingBottom: 12 },
});

export function Series({
  query,
  isActive,
  entryPoint,
  searchId,
  handlePressPopularSearchKeyword,
}: ResultTabProps) {
  const { width } = useWindowFrame();
  const columns = { columnCount: COLUMNS, ...getStoryImageSize(computeImageWidth(width, COLUMNS)) };
  const { currentSort, openSortSheet, noteSeen, notePressed } = useSeriesCards({ query, searchId });
  const hasWords = query.trim() !== "";
  const { items, firstPage, error, failure, ...list } = usePagedList(
    {
      ...storySeriesInfiniteQueries.getStorySeriesSearch({ keyword: query, sort: currentSort.value }),
      enabled: isActive && hasWords,
    },
    (page) => page.items,
  );
  const { isFetching } = list;
  const totalCount = firstPage?.totalCount ?? 0;
  useSearchDoneLogger({
    type: "series",
    tabName: "시리즈",
    query,
    isReady: !isFetching,
    isError: error !== null,
    totalCount,
    entryPoint,
    searchId,
  });

  return (
    <SearchResultFrame
      error={error}
      hasFailed={failure === "all"}
      isLoading={!firstPage && hasWords}
      isEmpty={items.length === 0}
      onRetry={list.retry}
      isActive={isActive}
      searchId={searchId}
      onPressPopularKeyword={handlePressPopularSearchKeyword}
    >
      <CardGrid
        key={`${query}-${currentSort.value}`}
        {...list}
        title="series"
        failure={failure}
        works={items}
        columns={columns}
        textHeight={TITLE_HEIGHT}
        isVisible={isActive}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchContentHeader
              title="시리즈"
              totalCount={totalCount}
              currentSort={currentSort}
              onPressSelectSort={openSortSheet}
            />
          </View>
        }
        ListFooterComponent={<SearchContentFooter isFetching={isFetching} />}
        renderCard={(card, index) => (
          <SeriesCard
            series={toSeriesCardData(card)}
            imageLength={columns.imageWidth}
            searchId={searchId}
            onPressTrack={() => notePressed(card, index)}
          />
        )}
        onSeen={noteSeen}
      />
    </SearchResultFrame>
  );
}
