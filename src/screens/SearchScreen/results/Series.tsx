/*
 * Shows the series found for a search in a grid of three columns. Series pages through the results
 * and hands them to WorkResults, together with a card renderer and the sort and logging callbacks
 * of useSeriesCards. The selected sort lives in the search store: a choice in the sheet changes it
 * there, and the list is then requested with the new sort value. A press looks up the id that the
 * card's impression stored, so the two events can be matched.
 */
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { SeriesCard } from "@/components/series/SeriesCard";
import { computeImageWidth, getStoryImageSize } from "@/components/story/storyLayout";
import { buildSearchSeriesCardEventProps } from "@/features/search/cardEvents";
import { toSeriesCardData } from "@/features/search/queries";
import { useSearchStore } from "@/features/search/useSearchStore";
import { storySeriesInfiniteQueries } from "@/features/series/queries";
import type { StorySeriesSearchItem } from "@/features/series/records";
import { SERIES_SEARCH_SORT_OPTIONS } from "@/features/series/seriesTables";
import { Analytics } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "./ResultPage";
import { WorkResults } from "./WorkResults";

/** Selected sort and events of the found series. */
export function useSeriesCards({ query, searchId }: { query: string; searchId?: string }) {
  const currentSort = useSearchStore((state) => state.currentSeriesSortFilter);
  const showChoices = useChoiceSheet();
  const { addImpression, getImpId } = useImpressionTracker();
  // Impressions and presses share these properties, so they differ only in the event name and in
  // where impId comes from.
  const log = (event: string, card: StorySeriesSearchItem, index: number, impId?: string) =>
    Analytics.logEvent(
      event,
      buildSearchSeriesCardEventProps({
        card,
        currentFilter: currentSort.name,
        impId,
        index,
        query,
        searchId,
      }),
    );
  return {
    currentSort,
    openSortSheet: () =>
      showChoices({
        choices: [...SERIES_SEARCH_SORT_OPTIONS],
        current: currentSort,
        // The "series" argument keeps this choice apart from the story and character sorts. The
        // handler only writes, so getState() is enough and needs no subscription.
        onChoose: (filter) => useSearchStore.getState().setCurrentSortFilter(filter, "series"),
      }),
    logImpression(card: StorySeriesSearchItem, index: number, impId: string) {
      log("imp_series_character_card", card, index, impId);
      // Stores the id under the card's _id, where logPress looks for it.
      addImpression(card._id, impId);
    },
    logPress: (card: StorySeriesSearchItem, index: number) =>
      log("click_series_character_card", card, index, getImpId(card._id)),
  };
}

const COLUMNS = 3;
const TITLE_HEIGHT = 50;

export function Series(props: ResultTabProps) {
  const { query, isActive, searchId } = props;
  const { width } = useWindowFrame();
  // Recomputed from the window width on each render. The grid and the cards both read this object,
  // so their image widths agree.
  const columns = { columnCount: COLUMNS, ...getStoryImageSize(computeImageWidth(width, COLUMNS)) };
  const { currentSort, openSortSheet, logImpression, logPress } = useSeriesCards({ query, searchId });
  // A query of spaces counts as none: "  " gives false, so no request is made and isLoading stays
  // false. The keyword itself is passed on untrimmed.
  const hasQuery = query.trim() !== "";
  // The request waits until the tab is active. Until the first page is there, a query that isn't
  // blank counts as loading, even while the tab is inactive and nothing has been requested.
  const list = usePagedList(
    {
      ...storySeriesInfiniteQueries.getStorySeriesSearch({ keyword: query, sort: currentSort.value }),
      enabled: isActive && hasQuery,
    },
    (page) => page.items,
  );
  return (
    <WorkResults
      {...props}
      list={list}
      type="series"
      tabName="시리즈"
      isLoading={!list.firstPage && hasQuery}
      heading="시리즈"
      currentSort={currentSort}
      onPressSelectSort={openSortSheet}
      columns={columns}
      textHeight={TITLE_HEIGHT}
      renderCard={(card, index) => (
        <SeriesCard
          series={toSeriesCardData(card)}
          imageLength={columns.imageWidth}
          searchId={searchId}
          onPressTrack={() => logPress(card, index)}
        />
      )}
      onCardImpression={logImpression}
    />
  );
}
