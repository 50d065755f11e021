/*
 * Searches series for the query and shows them in a grid with a sort selector. useSeriesCards
 * holds the sort and takes note of cards seen and pressed, usePagedList loads the pages, and
 * WorkResults draws them. The request waits until the tab is in front and the query holds more
 * than blanks.
 */
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SeriesCard } from "@/components/series/SeriesCard";
import { computeImageWidth, getStoryImageSize } from "@/components/story/storyLayout";
import { toSeriesCardData } from "@/features/search/queries";
import { storySeriesInfiniteQueries } from "@/features/series/queries";
import { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "../results/ResultTabProps";
import { useSeriesCards } from "./useSeriesCards";
import { WorkResults } from "./WorkResults";

const COLUMNS = 3;
const TITLE_HEIGHT = 50;

export function Series(props: ResultTabProps) {
  const { query, isActive, searchId } = props;
  const { width } = useWindowFrame();
  // The picture's width follows from the window's width and the three columns, and its height from
  // that width. A window of another width gives other sizes at the next render.
  const columns = { columnCount: COLUMNS, ...getStoryImageSize(computeImageWidth(width, COLUMNS)) };
  const { currentSort, openSortSheet, noteSeen, notePressed } = useSeriesCards({ query, searchId });
  // A query of two spaces counts as no words. Nothing is requested then, and isLoading below is
  // false as well; otherwise the page would wait for a first page that never comes. The keyword
  // itself is sent untrimmed.
  const hasWords = query.trim() !== "";
  const list = usePagedList(
    {
      ...storySeriesInfiniteQueries.getStorySeriesSearch({ keyword: query, sort: currentSort.value }),
      enabled: isActive && hasWords,
    },
    (page) => page.items,
  );
  return (
    <WorkResults
      {...props}
      list={list}
      type="series"
      tabName="시리즈"
      isLoading={!list.firstPage && hasWords}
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
          onPressTrack={() => notePressed(card, index)}
        />
      )}
      onSeen={noteSeen}
    />
  );
}
