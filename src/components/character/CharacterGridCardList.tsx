/*
 * Connects a list of characters to `CardGrid`. The layout hook supplies the columns and the image
 * width, and the impression hook wraps the caller's press handlers so that a press on a card
 * reports its context and impression id. `useCharacterList` turns a paged query into the
 * `characters` that the grid takes.
 */
import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from "@tanstack/react-query";
import { CardGrid, type CardGridProps } from "@/components/content/CardGrid";
import { useGifImage } from "@/components/story/cards/ListedCard";
import type { Character, CharacterPage } from "@/features/content/records";
import { usePagedList } from "@/services/query/usePagedList";
import {
  type CharacterCardHandlers,
  ListedCharacterCard,
  useCharacterCardImpressions,
} from "./cards/ListedCharacterCard";
import { useCharacterGridLayout } from "./useCharacterGridLayout";

/**
 * What the component doesn't destructure goes on to `CardGrid` unchanged.
 */
type Props = CardGridProps &
  CharacterCardHandlers & {
    characters?: Character[];
    setType?: string;
    filterName?: string;
    featureName?: string;
    currentFilter?: string[];
    setRank?: number;
  };

/** Height of the name, description and creator. */
const TEXT_HEIGHT = 100;

/** Grid of character cards. */
export function CharacterGridCardList({
  characters,
  setType,
  filterName,
  featureName = "character",
  currentFilter,
  setRank = 1,
  onPressCard,
  onPressCreator,
  ...list
}: Props) {
  const columns = useCharacterGridLayout();
  const useGif = useGifImage();
  // The cards get the returned `pressCard` and `pressCreator`, not the caller's handlers, which
  // expect a context or set type that a card doesn't know.
  const { logImpression, pressCard, pressCreator } = useCharacterCardImpressions({
    context: { setName: list.title, setType, currentFilter, setRank },
    properties: { feature_name: featureName, filter_name: filterName },
    onPressCard,
    onPressCreator,
  });
  const { imageWidth } = columns;
  // Read from `list` instead of being destructured from the props, so `CardGrid` still receives it
  // too.
  const { showRanking = false } = list;
  return (
    <CardGrid
      {...list}
      works={characters}
      columns={columns}
      textHeight={TEXT_HEIGHT}
      renderCard={(character, index) => (
        <ListedCharacterCard
          character={character}
          index={index}
          imageLength={imageWidth}
          isVertical
          showRanking={showRanking}
          useGif={useGif}
          onPressCard={pressCard}
          onPressCreator={pressCreator}
        />
      )}
      onCardImpression={logImpression}
    />
  );
}

export function useCharacterList<Key extends QueryKey, PageParam>(
  query: UseInfiniteQueryOptions<
    CharacterPage,
    Error,
    InfiniteData<CharacterPage, PageParam>,
    Key,
    PageParam
  >,
) {
  // The selector picks the characters out of a page; `items` is renamed to match the grid's prop.
  const { items, ...list } = usePagedList(query, ({ characters }) => characters);
  return { characters: items, ...list };
}
