/*
 * Lays out found works as a grid inside a result page, and builds the story and character tabs on
 * top of it. StoryContent and CharacterContent fix the type, labels, text height and card
 * component. ContentResults then adds the sort, the columns, the paged list and the event handlers
 * for that type, and WorkResults draws them. WorkResults knows nothing of the kind of work beyond
 * its _id, so other tabs can pass their own list and card renderer.
 */
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { STORY_CARD_META_HEIGHT } from "@/components/common/layouts/measures";
import { CardGrid, type GridColumns } from "@/components/content/CardGrid";
import { CharacterContentCard } from "@/components/content/cards/CharacterContentCard";
import { ContentCard } from "@/components/content/cards/ContentCard";
import { useGifImage } from "@/components/story/cards/ListedCard";
import { getContentSearch } from "@/features/search/queries";
import type { ContentSearchItem, SearchSortFilter } from "@/features/search/records";
import { useSearchStore } from "@/features/search/useSearchStore";
import type { ContentCategory } from "@/lib/contentCategory";
import { usePagedList } from "@/services/query/usePagedList";
import {
  type FoundList,
  ResultPage,
  type ResultPageProps,
  type ResultTabProps,
  SearchContentFooter,
  SearchContentHeader,
} from "./ResultPage";
import { useContentCards, useSortSheet } from "./useContentCards";
import { useSearchContentColumns } from "./useSearchContentColumns";

/**
 * The list is typed again with the kind of work, so that renderCard and onCardImpression receive
 * the same type. The children are left out because WorkResults fills the page itself.
 */
type WorkResultsProps<Work> = Omit<ResultPageProps, "list" | "children"> & {
  list: FoundList<Work>;
  /**
   * Shown in the header above the grid. ContentResults passes none.
   */
  heading?: string;
  /**
   * Its value is part of the grid's key, so two sorts need different values for the grid to start
   * afresh.
   */
  currentSort: SearchSortFilter;
  onPressSelectSort: () => void;
  columns: GridColumns;
  /** Estimated height of a card's text. */
  textHeight: number;
  renderCard: (work: Work, index: number) => ReactElement;
  onCardImpression: (work: Work, index: number, impId: string) => void;
};

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
  header: { paddingTop: 24, paddingBottom: 12 },
});

/** Grid of found works with a sort selector. */
export function WorkResults<Work extends { _id: string }>({
  heading,
  currentSort,
  onPressSelectSort,
  columns,
  textHeight,
  renderCard,
  onCardImpression,
  ...page
}: WorkResultsProps<Work>) {
  // Splits the list: items become the works, firstPage gives the total, and the rest goes to the
  // grid as paging props. The page still receives the whole list through the spread. Before the
  // first page arrives the total shows as 0.
  const { items, firstPage, ...list } = page.list;
  return (
    <ResultPage {...page}>
      <CardGrid
        // Scroll to the top for each new search or sort.
        key={`${page.query}-${currentSort.value}`}
        {...list}
        title={page.type}
        works={items}
        columns={columns}
        textHeight={textHeight}
        isVisible={page.isActive}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchContentHeader
              title={heading}
              totalCount={firstPage?.totalCount ?? 0}
              currentSort={currentSort}
              onPressSelectSort={onPressSelectSort}
            />
          </View>
        }
        ListFooterComponent={<SearchContentFooter isFetching={list.isFetching} />}
        renderCard={renderCard}
        onCardImpression={onCardImpression}
      />
    </ResultPage>
  );
}

type ContentTabProps = ResultTabProps & { isSearchingTag: boolean };

/**
 * What a tab's renderCard gets for each work. The names match the props of the cards, so a tab can
 * spread the object after taking out what its card doesn't accept.
 */
type Card = {
  content: ContentSearchItem;
  index: number;
  imageWidth: number;
  imageHeight: number;
  /**
   * Called by the card with its own content and index, as the handlers aren't bound to a work.
   */
  onPress: (content: ContentSearchItem, index: number) => void;
  onPressCreator: (content: ContentSearchItem) => void;
};
type ContentResultsProps = ContentTabProps & {
  /**
   * Selects the sort slot in the store, the column layout, the search request and the type in
   * events, so all four stay in step.
   */
  type: ContentCategory;
  tabName: string;
  /** Set name in events. */
  title: string;
  /** Estimated height of a card's text. */
  textHeight: number;
  renderCard: (card: Card) => ReactElement;
};

/**
 * The title is taken out here because it is meant for events and not for the header.
 * isSearchingTag is taken out too: it goes into the request and the key, and WorkResults never
 * sees it.
 */
function ContentResults({ title, textHeight, renderCard, isSearchingTag, ...tab }: ContentResultsProps) {
  const { type, query, searchId } = tab;
  // The sort comes from the store, so it outlives the remount that a change of isSearchingTag
  // causes.
  const { currentSort, openSortSheet } = useSortSheet(type);
  const columns = useSearchContentColumns({ type });
  const { imageWidth, imageHeight } = columns;
  // The sort value is part of the request, so a new choice in the sheet leads to another list.
  const list = usePagedList(
    getContentSearch({ query, isSearchingTag, sort: currentSort.value, type }),
    ({ contents }) => contents,
  );
  // Events carry the name of the sort, while the request uses its value. The filter is a list
  // here, with the sort as its one entry.
  const cards = useContentCards({ type, title, query, currentFilter: [currentSort.name], searchId });
  return (
    <WorkResults
      // Remount when switching between tag and text search.
      key={String(isSearchingTag)}
      {...tab}
      list={list}
      isLoading={list.isLoading}
      currentSort={currentSort}
      onPressSelectSort={() => openSortSheet(useSearchStore.getState().sortFilters)}
      columns={columns}
      textHeight={textHeight}
      renderCard={(content, index) =>
        renderCard({
          content,
          index,
          imageWidth,
          imageHeight,
          onPress: cards.pressCard,
          onPressCreator: cards.pressCreator,
        })
      }
      onCardImpression={cards.logImpression}
    />
  );
}

/**
 * Added to the image height by layout, so it has to follow changes to what the story card shows
 * below its image.
 */
const STORY_CONTENT_TEXT_HEIGHT = STORY_CARD_META_HEIGHT + 26;

/**
 * Story cards get both image dimensions, since their images needn't be square. The creator handler
 * is dropped before the spread, so a story card has no creator press.
 */
export function StoryContent(props: ContentTabProps) {
  const useGif = useGifImage();
  return (
    <ContentResults
      {...props}
      type="story"
      tabName="스토리"
      title="검색 결과"
      textHeight={STORY_CONTENT_TEXT_HEIGHT}
      renderCard={({ onPressCreator: _none, ...card }) => (
        <ContentCard {...card} isVertical showTags useGif={useGif} />
      )}
    />
  );
}

/** Height of the name, description, tags and creator. */
const CHARACTER_CONTENT_TEXT_HEIGHT = 134;

/**
 * Character images are square: getSearchContentColumns returns the same side as width and height.
 * The card therefore takes one imageLength, and the height is dropped before the spread. The
 * creator handler stays in, unlike in StoryContent.
 */
export function CharacterContent(props: ContentTabProps) {
  const useGif = useGifImage();
  return (
    <ContentResults
      {...props}
      type="character"
      tabName="캐릭터"
      title="캐릭터"
      textHeight={CHARACTER_CONTENT_TEXT_HEIGHT}
      renderCard={({ imageWidth, imageHeight: _same, ...card }) => (
        <CharacterContentCard {...card} imageLength={imageWidth} isVertical showTags useGif={useGif} />
      )}
    />
  );
}
