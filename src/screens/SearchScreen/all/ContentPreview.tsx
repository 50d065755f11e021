/*
 * Builds the story, character and series rows of the overview on top of CardSection.
 * ContentPreview gets its cards ready made and picks the card component by type, while
 * SeriesPreview can replace its given items with a sorted page that it fetches itself. Both take
 * query out of the section props, hand it to their card hooks and pass the rest on. An empty list
 * renders nothing, but the hooks before that return still run.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { useCharacterGridLayout } from "@/components/character/useCharacterGridLayout";
import { CharacterContentCard } from "@/components/content/cards/CharacterContentCard";
import { ContentCard } from "@/components/content/cards/ContentCard";
import { SeriesCard } from "@/components/series/SeriesCard";
import { useGifImage } from "@/components/story/cards/ListedCard";
import { useGetStoryImageSize } from "@/components/story/storyLayout";
import { getSeriesSearchPreview, toSeriesCardData } from "@/features/search/queries";
import type { ContentSearchItem, SearchSortFilter } from "@/features/search/records";
import { useSearchStore } from "@/features/search/useSearchStore";
import type { StorySeriesSearchPage } from "@/features/series/records";
import { SERIES_SEARCH_DEFAULT_SORT } from "@/features/series/seriesTables";
import { type ContentCategory, getContentCategoryLabel } from "@/lib/contentCategory";
import { useSeriesCards } from "../results/Series";
import { useContentCards, useSortSheet } from "../results/useContentCards";
import { CardSection, type SectionProps } from "./CardSection";

type ContentPreviewProps = SectionProps & {
  contents: ContentSearchItem[];
  type: ContentCategory;
  totalCount: number;
  /**
   * Used as an effect dependency, which is compared by identity: a new array on each render would
   * write to the store after each render.
   */
  sortFilters: SearchSortFilter[];
};

export function ContentPreview({
  contents,
  type,
  totalCount,
  sortFilters,
  query,
  ...section
}: ContentPreviewProps) {
  const title = getContentCategoryLabel(type);
  const useGif = useGifImage();
  // Both sizes are computed whatever the type, because hooks may not be called conditionally;
  // renderCard uses just one of them.
  const storySize = useGetStoryImageSize({ horizontalScroll: true });
  const { imageWidth: imageLength } = useCharacterGridLayout({ horizontalScroll: true });
  const { currentSort, openSortSheet } = useSortSheet(type);
  const { logImpression, pressCard, pressCreator } = useContentCards({
    type,
    title,
    query,
    currentFilter: [currentSort.name],
    searchId: section.searchId,
  });
  // The result tabs use the same sort options.
  useEffect(() => useSearchStore.getState().setSortFilters(sortFilters), [sortFilters]);

  // Comes after the effect, so the sort options are published even when the section has no cards
  // to show.
  if (contents.length === 0) return null;
  return (
    <CardSection
      {...section}
      tabKey={type}
      title={title}
      totalCount={totalCount}
      currentSort={currentSort}
      onPressSelectSort={() => openSortSheet(sortFilters)}
      cards={contents}
      renderCard={(content, index) =>
        type === "character" ? (
          <CharacterContentCard
            content={content}
            index={index}
            imageLength={imageLength}
            showTags
            useGif={useGif}
            onPress={pressCard}
            onPressCreator={pressCreator}
          />
        ) : (
          <ContentCard
            {...storySize}
            content={content}
            index={index}
            showTags
            useGif={useGif}
            onPress={pressCard}
          />
        )
      }
      onCardImpression={logImpression}
    />
  );
}

type SeriesPreviewProps = SectionProps & { seriesResult?: StorySeriesSearchPage };

const MAX_SERIES = 8;
const CARD_WIDTH = 110;

export function SeriesPreview({ seriesResult, query, ...section }: SeriesPreviewProps) {
  // Read without being removed from section, so isActive still reaches CardSection through the
  // spread.
  const { searchId, isActive } = section;
  const { currentSort, openSortSheet, logImpression, logPress } = useSeriesCards({ query, searchId });
  const isSorted = currentSort.value !== SERIES_SEARCH_DEFAULT_SORT.value;
  // Fetches only for a non-default sort in the active tab. With the default sort seriesResult is
  // used as it is, and a query of spaces alone trims to an empty string and sends nothing.
  const { data: sorted } = useQuery({
    ...getSeriesSearchPreview({ keyword: query, sort: currentSort.value }),
    enabled: isActive && isSorted && query.trim() !== "",
  });
  // Until the sorted page arrives, or if it fails, sorted is undefined and the row keeps the items
  // of seriesResult. With neither, the empty object lets items default to an empty array.
  const { items = [] } = (isSorted && sorted) || seriesResult || {};

  if (items.length === 0) return null;
  return (
    <CardSection
      {...section}
      tabKey="series"
      title="시리즈"
      totalCount={seriesResult?.totalCount ?? 0}
      currentSort={currentSort}
      onPressSelectSort={openSortSheet}
      cards={items.slice(0, MAX_SERIES)}
      renderCard={(card, index) => (
        <SeriesCard
          series={toSeriesCardData(card)}
          imageLength={CARD_WIDTH}
          searchId={searchId}
          onPressTrack={() => logPress(card, index)}
        />
      )}
      onCardImpression={logImpression}
    />
  );
}
