import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { CardGrid } from "@/components/content/grid/CardGrid";
import { useSearchDoneLogger } from "@/features/search/analytics/useSearchDoneLogger";
import { getContentSearch } from "@/features/search/getContentSearch";
import type { ContentSearchItem } from "@/features/search/records";
import { useSearchStore } from "@/features/search/useSearchStore";
import type { ContentCategory } from "@/lib/contentCategory";
import { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "../results/ResultTabProps";
import { SearchContentFooter } from "../results/SearchContentFooter";
import { SearchContentHeader } from "../results/SearchContentHeader";
import { SearchResultFrame } from "../results/SearchResultFrame";
import { useContentCards } from "./useContentCards";
import { useSearchContentColumns } from "./useSearchContentColumns";
import { useSortSheet } from "./useSortSheet";

export type ContentTabProps = ResultTabProps & { isSearchingTag: boolean };

type Card = {
  content: ContentSearchItem;
  index: number;
  imageWidth: number;
  imageHeight: number;
  onPress: (content: ContentSearchItem, index: number) => void;
  onPressCreator: (content: ContentSearchItem) => void;
};
type Props = ContentTabProps & {
  type: ContentCategory;
  tabName: string;
  /** The list's name, which the opened page is told. */
  title: string;
  /** About how high a card is below its picture. */
  textHeight: number;
  renderCard: (card: Card) => ReactElement;
};

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
  header: { paddingTop: 24, paddingBottom: 12 },
});

/** All works of one kind that a search has found. */
export function ContentResults({
  type,
  tabName,
  title,
  textHeight,
  renderCard,
  query,
  isSearchingTag,
  isActive,
  entryPoint,
  searchId,
  handlePressPopularSearchKeyword,
}: Props) {
  const { currentSort, openSortSheet } = useSortSheet(type);
  const columns = useSearchContentColumns({ type });
  const { imageWidth, imageHeight } = columns;
  const { items, firstPage, error, failure, ...list } = usePagedList(
    getContentSearch({ query, isSearchingTag, sort: currentSort.value, type }),
    ({ contents }) => contents,
  );
  const { isFetching } = list;
  const totalCount = firstPage?.totalCount ?? 0;
  const cards = useContentCards({ type, title, query, currentFilter: [currentSort.name], searchId });
  useSearchDoneLogger({
    type,
    tabName,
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
      isLoading={list.isLoading}
      isEmpty={items.length === 0}
      onRetry={list.retry}
      isActive={isActive}
      searchId={searchId}
      onPressPopularKeyword={handlePressPopularSearchKeyword}
    >
      <CardGrid
        // Another search or order begins at the top.
        key={`${query}-${isSearchingTag}-${currentSort.value}`}
        {...list}
        title={type}
        failure={failure}
        works={items}
        columns={columns}
        textHeight={textHeight}
        isVisible={isActive}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchContentHeader
              totalCount={totalCount}
              currentSort={currentSort}
              onPressSelectSort={() => openSortSheet(useSearchStore.getState().sortFilters)}
            />
          </View>
        }
        ListFooterComponent={<SearchContentFooter isFetching={isFetching} />}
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
        onSeen={cards.noteSeen}
      />
    </SearchResultFrame>
  );
}
