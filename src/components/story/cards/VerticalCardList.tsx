/*
 * Renders stories as a grid of vertical cards, with the column count and cover size taken from the
 * window's width. The caller's press handlers go into `useCardImpressions` together with what the
 * list tells of itself, and the cards receive the handlers that come back. `useStoryList` prepares
 * the data side: it turns a paged query into the `characters` that the grid shows.
 */
import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from "@tanstack/react-query";
import { CHARACTER_CARD_VERTICAL_META_HEIGHT } from "@/components/common/layouts/measures";
import { CardGrid, type CardGridProps } from "@/components/content/CardGrid";
import { useStoryGridLayout } from "@/components/story/storyLayout";
import type { Story, StoryPage } from "@/features/content/records";
import type { EventProperties } from "@/services/analytics/Analytics";
import { usePagedList } from "@/services/query/usePagedList";
import type { CharacterCardProps } from "./CharacterCard";
import { type CardHandlers, ListedCard, useCardImpressions, useGifImage } from "./ListedCard";

export type VerticalCardListProps = CardGridProps &
  CardHandlers &
  Pick<CharacterCardProps, "showMatchedTags"> & {
    currentFilter?: string[];
    characters?: Story[];
    setType?: string;
    filterName?: string;
    featureName?: string;
    serviceDetail?: string;
    recoId?: string;
    modelName?: string;
    analyticsExtraProperties?: EventProperties;
    /**
     * Counts as 1 when the caller leaves it out.
     */
    setRank?: number;
  };

/** Grid of story cards. */
export function VerticalCardList({
  characters,
  setType,
  showMatchedTags = false,
  filterName,
  featureName,
  serviceDetail,
  recoId,
  modelName,
  currentFilter,
  analyticsExtraProperties,
  setRank = 1,
  onPressCard,
  onPressCreator,
  ...list
}: VerticalCardListProps) {
  const columns = useStoryGridLayout();
  const useGif = useGifImage();
  // The cards must get `pressCard` and `pressCreator` from here, since handing them the caller's
  // own handlers would bypass this hook. `analyticsExtraProperties` is spread last, so a key
  // repeated there replaces the feature, filter or service value above it.
  const { logImpression, pressCard, pressCreator } = useCardImpressions({
    context: { setName: list.title, setType, currentFilter, setRank, recoId, modelName },
    properties: {
      feature_name: featureName,
      filter_name: filterName,
      service_detail: serviceDetail,
      ...analyticsExtraProperties,
    },
    onPressCard,
    onPressCreator,
  });
  // The cards take their size from the same object the grid gets as `columns`, which keeps covers
  // and columns in step.
  const { imageWidth, imageHeight } = columns;
  // Read from `list` without being taken out of it, so that `CardGrid` still receives
  // `showRanking` through the spread.
  const { showRanking = false } = list;
  return (
    <CardGrid
      {...list}
      works={characters}
      columns={columns}
      textHeight={CHARACTER_CARD_VERTICAL_META_HEIGHT}
      renderCard={(story, index) => (
        <ListedCard
          character={story}
          index={index}
          imageWidth={imageWidth}
          imageHeight={imageHeight}
          isVertical
          showRanking={showRanking}
          showMatchedTags={showMatchedTags}
          useGif={useGif}
          onPressCard={pressCard}
          onPressCreator={pressCreator}
        />
      )}
      onCardImpression={logImpression}
    />
  );
}

/**
 * Picks `stories` out of a page and renames the resulting items to `characters`, the prop name the
 * grid uses. Whatever else `usePagedList` returns passes through untouched.
 */
export function useStoryList<Key extends QueryKey, PageParam>(
  query: UseInfiniteQueryOptions<StoryPage, Error, InfiniteData<StoryPage, PageParam>, Key, PageParam>,
) {
  const { items: characters, ...list } = usePagedList(query, ({ stories }) => stories);
  return { characters, ...list };
}
