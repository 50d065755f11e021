/*
 * Supplies the event handlers and the sort selection for lists of found stories and characters.
 * useContentCards ties a press to an earlier impression through the tracker, which both handlers
 * share. useSortSheet reads the selected sort from the search store and writes a new choice back,
 * so a list that uses the hook renders again with it.
 */
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { getTagLabels } from "@/components/content/cards/ContentCard";
import { getSearchContentCardAnalyticsMeta, logContentImpression } from "@/features/search/cardEvents";
import type { ContentSearchItem, SearchSortFilter } from "@/features/search/records";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { usePressContentInfo } from "@/features/search/usePressContentInfo";
import { useSearchStore } from "@/features/search/useSearchStore";
import type { ContentCategory } from "@/lib/contentCategory";
import { useImpressionTracker } from "@/services/analytics/impressions";

type Options = {
  type: ContentCategory;
  /** Set name in events. */
  title: string;
  query: string;
  /**
   * Names of the active filters, not their request values. They go into both impressions and
   * presses.
   */
  currentFilter: string[];
  searchId?: string;
};

const SET_TYPE = "search";

/** Logs card impressions. A press reuses the impression id. */
export function useContentCards({ type, title, query, currentFilter, searchId }: Options) {
  const { addImpression, getImpId } = useImpressionTracker();
  const { onPressCard, onPressCreator } = usePressContentInfo({ searchId, serviceDetail: "search" });
  return {
    // The tracker's addImpression is handed over with the event data, so that the id can be kept
    // for pressCard.
    logImpression: (item: ContentSearchItem, index: number, impId: string) =>
      logContentImpression({ item, index, impId, query, type, addImpression, currentFilter, searchId }),
    // The id is looked up at the time of the press, not at render, so an impression logged after
    // the last render still counts. Tags are sent for stories with at least one tag: an empty list
    // has length 0 and gives undefined, as does each character.
    pressCard: (content: ContentSearchItem, index: number) =>
      onPressCard(content, {
        index,
        impId: getImpId(content._id),
        setType: SET_TYPE,
        setName: title,
        setTag: type === "story" && content.tags?.length ? getTagLabels(content.tags) : undefined,
        currentFilter,
        setRank: getSearchContentCardAnalyticsMeta(type).setRank,
      }),
    pressCreator: (content: ContentSearchItem) => onPressCreator(content, SET_TYPE),
  };
}

/** Selected sort, shared by all lists of a type. */
export function useSortSheet(type: ContentCategory) {
  const showChoices = useChoiceSheet();
  // Any type other than "character" reads the story sort, so a new category would share it until
  // it gets a case here.
  const currentSort = useSearchStore((state) =>
    type === "character" ? state.currentCharacterSortFilter : state.currentStorySortFilter,
  );
  return {
    currentSort,
    // The choices come from the caller at the time of the press, so the hook needs no subscription
    // to them.
    openSortSheet: (choices: SearchSortFilter[]) =>
      showChoices({
        choices,
        current: currentSort,
        // The same type goes to the event and the store, so the choice lands in the slot that
        // currentSort is read from.
        onChoose(filter) {
          SearchScreenAnalytics.logPressSearchSort({ order: filter.name, type });
          useSearchStore.getState().setCurrentSortFilter(filter, type);
        },
      }),
  };
}
