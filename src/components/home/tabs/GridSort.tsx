/*
 * Keeps the selected sort of a page's grid and draws the header that shows it. `useSortedQuery`
 * picks the first sort from the local store or the section's defaults, then handles choices made
 * in the sheet. Its `currentQuery` and `onPressSelectSort` fit the props of the header, which
 * holds no state.
 */
import { useState } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { SortSelector } from "@/components/home/SortSelector";
import type { HomeSectionQuery } from "@/features/home/records";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { Analytics } from "@/services/analytics/Analytics";
import type { GridContext } from "./useSectionsAbove";

type Props = {
  currentQuery: HomeSectionQuery;
  title?: string;
  marginTop?: number;
  onPressSelectSort: () => void;
};

export const HomeGeneralTabViewHeader = ({
  currentQuery,
  title,
  marginTop = 12,
  onPressSelectSort,
}: Props) => (
  <HStack
    alignItems="center"
    justifyContent="space-between"
    width="100%"
    ph={PADDING_HORIZONTAL}
    mt={marginTop}
    mb={12}
  >
    <Typo size="lg" weight="semibold" role="heading">
      {title}
    </Typo>
    <SortSelector label={currentQuery.name} onPress={onPressSelectSort} />
  </HStack>
);

/**
 * Stands for "no sort selected", so `currentQuery` is never undefined.
 */
const NO_SORT: HomeSectionQuery = { name: "", resourceUrl: "" };

/**
 * Keyed by `homeType`: the two homes log the same choice under different event and feature names.
 */
const EVENTS = {
  story: { name: "click_character_home_sort", feature: "character" },
  character: { name: "click_single_character_home_sort", feature: "single_character" },
};

function getFirstQuery({ section, homeType, genrePageId }: GridContext): HomeSectionQuery {
  const { sortList = [], defaultSort, defaultFilter, _id } = section;
  // The store is asked only if at least one sort is marked for saving.
  const savedName = sortList.some(({ shouldSaveLocally }) => shouldSaveLocally)
    ? useHomeFilterStore.getState().getSavedFilteredQuery(homeType, genrePageId, _id)
    : undefined;
  // A saved name that is no longer in the list finds nothing and falls through to the defaults.
  const saved = sortList.find(({ name }) => name === savedName);
  // With nothing saved and no `defaultSort`, sorts A and B give A; if the section has a
  // `defaultFilter`, they give `NO_SORT` instead.
  return saved ?? defaultSort ?? (defaultFilter ? NO_SORT : (sortList[0] ?? NO_SORT));
}

/** Selected sort of a page's grid. Restores the last selection. */
export function useSortedQuery(context: GridContext & { filterIndex: number; filterName: string }) {
  const { section, filterIndex, filterName, homeType, genrePageId } = context;
  const { sortList = [], setType, _id } = section;
  // The initializer function keeps the store from being read again on later renders.
  const [currentQuery, setCurrentQuery] = useState(() => getFirstQuery(context));
  const showChoices = useChoiceSheet();

  function selectSort(query: HomeSectionQuery) {
    const { name, feature } = EVENTS[homeType];
    Analytics.logEvent(name, {
      character_category: query.name,
      feature_name: feature,
      filter_index: filterIndex,
      filter_name: filterName,
      service_detail: "home",
      set_type: setType,
    });
    setCurrentQuery(query);
    // A sort without the mark changes only the state; the store keeps the name it had.
    if (query.shouldSaveLocally) {
      useHomeFilterStore.getState().saveFilteredQuery(homeType, genrePageId, _id, query.name);
    }
  }

  return {
    currentQuery,
    queryList: sortList,
    onPressSelectSort: () => showChoices({ choices: sortList, current: currentQuery, onChoose: selectSort }),
  };
}
