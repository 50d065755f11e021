/*
 * Joins what a list of found works needs: the chosen sort, the column sizes, the paged search and
 * the card handlers. WorkResults lays them out, and the caller's renderCard draws each work. The
 * sort feeds both the request and the filter name that the cards are told, so the two agree.
 */
import type { ReactElement } from "react";
import { getContentSearch } from "@/features/search/queries";
import type { ContentSearchItem } from "@/features/search/records";
import { useSearchStore } from "@/features/search/useSearchStore";
import type { ContentCategory } from "@/lib/contentCategory";
import { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "../results/ResultTabProps";
import { useContentCards } from "./useContentCards";
import { useSearchContentColumns } from "./useSearchContentColumns";
import { useSortSheet } from "./useSortSheet";
import { WorkResults } from "./WorkResults";

export type ContentTabProps = ResultTabProps & { isSearchingTag: boolean };

/**
 * What a caller's card receives. The index is the work's place in the list, and onPress wants it
 * back with the content.
 */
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

/** All works of one kind that a search has found. */
export function ContentResults({ title, textHeight, renderCard, isSearchingTag, ...tab }: Props) {
  // These are only read here and stay in tab, which hands them on to WorkResults.
  const { type, query, searchId } = tab;
  // The sheet's choices are read from the store at the press, so this component needs no
  // subscription to them.
  const { currentSort, openSortSheet } = useSortSheet(type);
  // The same sizes go to the grid and to each card, so that a picture fits its column.
  const columns = useSearchContentColumns({ type });
  const { imageWidth, imageHeight } = columns;
  // The sort is part of the request, so another choice asks for another list.
  const list = usePagedList(
    getContentSearch({ query, isSearchingTag, sort: currentSort.value, type }),
    ({ contents }) => contents,
  );
  const cards = useContentCards({ type, title, query, currentFilter: [currentSort.name], searchId });
  return (
    <WorkResults
      // A tag and a word may be spelt alike.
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
      onSeen={cards.noteSeen}
    />
  );
}
