import { useState } from "react";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { useStoryList } from "@/components/story/useStoryList";
import type { HomeQuery } from "@/features/content/api/getGenreNavigations";
import { homeInfiniteQueries } from "@/features/content/homeInfiniteQueries";
import type { HomeSection, HomeSectionQuery } from "@/features/home/records";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { Analytics } from "@/services/analytics/Analytics";

const NONE: HomeSectionQuery = { name: "", resourceUrl: "" };

type Options = {
  section: HomeSection;
  filterIndex: number;
  filterName: string;
  homeType: HomeQuery["home"];
  genrePageId: string;
};

function getFirstQuery({ section, homeType, genrePageId }: Options): HomeSectionQuery {
  const { sortList = [], defaultSort, defaultFilter, _id } = section;
  const savedName = sortList.some(({ shouldSaveLocally }) => shouldSaveLocally)
    ? useHomeFilterStore.getState().getSavedFilteredQuery(homeType, genrePageId, _id)
    : undefined;
  const saved = sortList.find(({ name }) => name === savedName);
  return saved ?? defaultSort ?? (defaultFilter ? NONE : (sortList[0] ?? NONE));
}

/** The sort of a page's grid and the stories that it gives. */
export function useStoryHomeGeneralTabViewFilter(options: Options) {
  const { section, filterIndex, filterName, homeType, genrePageId } = options;
  const { sortList = [], setType, _id } = section;
  const [currentQuery, setCurrentQuery] = useState(() => getFirstQuery(options));
  const showChoices = useChoiceSheet();
  const { resourceUrl } = currentQuery;
  const list = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });

  function choose(query: HomeSectionQuery) {
    Analytics.logEvent("click_character_home_sort", {
      character_category: query.name,
      feature_name: "character",
      filter_index: filterIndex,
      filter_name: filterName,
      service_detail: "home",
      set_type: setType,
    });
    setCurrentQuery(query);
    if (query.shouldSaveLocally) {
      useHomeFilterStore.getState().saveFilteredQuery(homeType, genrePageId, _id, query.name);
    }
  }

  return {
    list,
    currentQuery,
    queryList: sortList,
    onPressSelectSort: () => showChoices({ choices: sortList, current: currentQuery, onChoose: choose }),
  };
}
