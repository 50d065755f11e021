import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import type { SearchSortFilter } from "@/features/search/records";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useSearchStore } from "@/features/search/useSearchStore";
import type { ContentCategory } from "@/lib/contentCategory";

/** The order of found works of one kind, in all lists that show them. */
export function useSortSheet(type: ContentCategory) {
  const showChoices = useChoiceSheet();
  const currentSort = useSearchStore((state) =>
    type === "character" ? state.currentCharacterSortFilter : state.currentStorySortFilter,
  );
  return {
    currentSort,
    openSortSheet: (choices: SearchSortFilter[]) =>
      showChoices({
        choices,
        current: currentSort,
        onChoose(filter) {
          SearchScreenAnalytics.logPressSearchSort({ order: filter.name, type });
          useSearchStore.getState().setCurrentSortFilter(filter, type);
        },
      }),
  };
}
