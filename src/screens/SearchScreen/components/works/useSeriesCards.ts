import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { buildSearchSeriesCardEventProps } from "@/features/search/cardEvents";
import { useSearchStore } from "@/features/search/useSearchStore";
import type { StorySeriesSearchItem } from "@/features/series/records";
import { SERIES_SEARCH_SORT_OPTIONS } from "@/features/series/seriesTables";
import { Analytics } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";

/** The order of found series, and what is told of their cards. */
export function useSeriesCards({ query, searchId }: { query: string; searchId?: string }) {
  const currentSort = useSearchStore((state) => state.currentSeriesSortFilter);
  const showChoices = useChoiceSheet();
  const { addImpression, getImpId } = useImpressionTracker();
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
        onChoose: (filter) => useSearchStore.getState().setCurrentSortFilter(filter, "series"),
      }),
    noteSeen(card: StorySeriesSearchItem, index: number, impId: string) {
      log("imp_series_character_card", card, index, impId);
      addImpression(card._id, impId);
    },
    notePressed: (card: StorySeriesSearchItem, index: number) =>
      log("click_series_character_card", card, index, getImpId(card._id)),
  };
}
