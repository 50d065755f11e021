/*
 * Renders the series section, at most 8 cards, from the overview's seriesResult or, under another
 * sort, from a page it fetches itself. The sort state and the logging handlers come from
 * useSeriesCards.
 */
import { useQuery } from "@tanstack/react-query";
import { SeriesCard } from "@/components/series/SeriesCard";
import { getSeriesSearchPreview, toSeriesCardData } from "@/features/search/queries";
import type { StorySeriesSearchPage } from "@/features/series/records";
import { SERIES_SEARCH_DEFAULT_SORT } from "@/features/series/seriesTables";
import { useSeriesCards } from "../works/useSeriesCards";
import { CardSection } from "./CardSection";
import type { SectionProps } from "./SectionProps";

type Props = SectionProps & { seriesResult?: StorySeriesSearchPage };

const MOST = 8;
const CARD_WIDTH = 110;

/** The first series of a search. */
export function SeriesPreview({ seriesResult, query, ...section }: Props) {
  const { searchId, isActive } = section;
  const { currentSort, openSortSheet, noteSeen, notePressed } = useSeriesCards({ query, searchId });
  const isSorted = currentSort.value !== SERIES_SEARCH_DEFAULT_SORT.value;
  const { data: sorted } = useQuery({
    ...getSeriesSearchPreview({ keyword: query, sort: currentSort.value }),
    enabled: isActive && isSorted && query.trim() !== "",
  });
  // Falls back in steps: the sorted page if a sort is chosen and loaded, then seriesResult, then
  // nothing. A newly chosen sort thus leaves the first order on display until its answer is there,
  // instead of an empty row.
  const { items = [] } = (isSorted && sorted) || seriesResult || {};

  if (items.length === 0) return null;
  // The total in the header stays that of seriesResult, since sorting does not change how many
  // series match.
  return (
    <CardSection
      {...section}
      tabKey="series"
      title="시리즈"
      totalCount={seriesResult?.totalCount ?? 0}
      currentSort={currentSort}
      onPressSelectSort={openSortSheet}
      cards={items.slice(0, MOST)}
      renderCard={(card, index) => (
        <SeriesCard
          series={toSeriesCardData(card)}
          imageLength={CARD_WIDTH}
          searchId={searchId}
          onPressTrack={() => notePressed(card, index)}
        />
      )}
      onSeen={noteSeen}
    />
  );
}
