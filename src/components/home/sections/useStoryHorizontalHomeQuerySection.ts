import { useEffect, useEffectEvent, useState } from "react";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { useStoryList } from "@/components/story/useStoryList";
import { homeInfiniteQueries } from "@/features/content/homeInfiniteQueries";
import type { HomeSection, HomeSectionQuery } from "@/features/home/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/useViewImpressionTracking";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { type RankFilter, useRankFilterEvents } from "./useRankFilterEvents";

type Options = { section: HomeSection; filterIndex: number; filterName: string; isVisible: boolean };

const NONE: HomeSectionQuery[] = [];

/** The period of the adult ranking, and its stories. */
export function useStoryHorizontalHomeQuerySection({ section, filterIndex, filterName, isVisible }: Options) {
  const { filters = NONE, defaultFilter, setType } = section;
  const [currentQuery, setCurrentQuery] = useState(defaultFilter ?? filters[0]);
  const resourceUrl = currentQuery?.resourceUrl ?? "";
  const { characters, isLoading, failure, retry } = useStoryList({
    ...homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl }),
    enabled: resourceUrl !== "",
  });
  const isFocused = useIsScreenFocused();
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();
  const showChoices = useChoiceSheet();
  const { logFilterSeen, logOpened, logChosen, logClosed } = useRankFilterEvents();
  const currentName = currentQuery?.name;

  const describe = (): RankFilter => ({
    contentsType: "story",
    featureName: "성인 랭킹",
    filterKey: "period",
    currentName,
    optionNames: filters.map(({ name }) => name),
    impId: impIdsRef.current[0],
  });

  const noteSeen = useEffectEvent(([impId = ""]: string[]) => logFilterSeen(describe(), impId));
  useEffect(() => {
    if (!isFocused || !isVisible || !currentName) return;
    startTracking((impIds) => noteSeen(impIds));
    return reset;
  }, [isFocused, isVisible, currentName, startTracking, reset]);

  function choose(query: HomeSectionQuery, index: number) {
    logChosen(describe(), index);
    Analytics.logEvent("click_character_home_sort", {
      character_category: query.name,
      feature_name: "character",
      filter_index: filterIndex,
      filter_name: filterName,
      service_detail: "home",
      set_type: setType,
    });
    setCurrentQuery(query);
  }

  return {
    characters: characters.slice(0, 18),
    currentQuery,
    queryList: filters,
    isLoadingCharacters: isLoading,
    hasFailed: failure === "all",
    retry,
    onPressSelectSort() {
      logOpened(describe());
      showChoices({ choices: filters, current: currentQuery, onChoose: choose, onHide: logClosed });
    },
  };
}
