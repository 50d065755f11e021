/*
 * Keeps the chosen sort order in state and opens a choice sheet to change it, telling the caller
 * of each choice.
 */
import { useState } from "react";
import type { SortOption } from "@/components/common/popups/SortView";
import { useChoiceSheet } from "./useChoiceSheet";

/** The order of a list: at first the first of these. */
export function useSort(sorts: [SortOption, ...SortOption[]], onSelect?: (sort: SortOption) => void) {
  // Only the first render uses `sorts[0]`; a later change of `sorts` keeps the choice.
  const [currentSort, setSort] = useState(sorts[0]);
  const showChoices = useChoiceSheet();
  return {
    currentSort,
    onPressSelectSort: () =>
      showChoices({
        choices: sorts,
        current: currentSort,
        onChoose(sort) {
          setSort(sort);
          onSelect?.(sort);
        },
      }),
  };
}
