/*
 * Holds the selected period of a story ranking and reports how its filter is seen, opened and
 * chosen. `usePeriodFilter` keeps the selection and opens the choice sheet on a press, while
 * `useRankFilterEvents` turns those steps into analytics events. Two impression trackers run side
 * by side: one supplies the id of the filter itself, the other the ids of the options while the
 * sheet is up. Click events take their ids from the trackers' refs at the time of the click.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import type { HomeSectionQuery } from "@/features/home/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

type RankFilter = {
  contentsType: "story" | "character";
  featureName: string;
  filterKey: string;
  currentName?: string;
  optionNames: string[];
  /** Impression id of the filter. */
  impId?: string;
};

/** Events of a ranking's filter and its options. */
export function useRankFilterEvents() {
  const options = useViewImpressionTracking({ numOfReturnedImpressionId: 50 });

  const log = (name: string, filter: RankFilter, impId?: string, option: string | null = null) =>
    Analytics.logEvent(name, {
      contents_type: filter.contentsType,
      current_filter: filter.currentName,
      feature_name: filter.featureName,
      filter_key: filter.filterKey,
      filter_option: option,
      filter_type: "rank",
      filter_ui_type: "dropdown",
      imp_id: impId ?? null,
      is_for_funnel: false,
    });

  return {
    logFilterSeen: (filter: RankFilter, impId: string) => log("imp_rank_filter", filter, impId),
    logOpened(filter: RankFilter) {
      log("click_rank_filter", filter, filter.impId);
      // Ids and names are paired by position, so the first name takes `impIds[0]`. A name with no
      // id at its index is still logged, with `imp_id` null.
      options.startTracking((impIds) => {
        for (const [index, name] of filter.optionNames.entries())
          log("imp_rank_filter_option", filter, impIds[index], name);
      });
    },
    logChosen: (filter: RankFilter, index: number) =>
      log("click_rank_filter_option", filter, options.impIdsRef.current[index], filter.optionNames[index]),
    logClosed: options.reset,
  };
}

type Options = {
  filters: HomeSectionQuery[];
  /** Defaults to the first filter. */
  defaultFilter?: HomeSectionQuery;
  isVisible?: boolean;
  onSelect?: (filter: HomeSectionQuery) => void;
};

/** Selectable period of the adult ranking. Logs an impression after one second in view. */
export function usePeriodFilter({ filters, defaultFilter, isVisible = true, onSelect }: Options) {
  // The initial value counts on the first render only; later changes to `filters` or
  // `defaultFilter` leave the selection alone. With no default and an empty list it is undefined.
  const [currentFilter, setCurrentFilter] = useState(defaultFilter ?? filters[0]);
  const isFocused = useIsScreenFocused();
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();
  const showChoices = useChoiceSheet();
  const { logFilterSeen, logOpened, logChosen, logClosed } = useRankFilterEvents();
  const currentName = currentFilter?.name;

  // Built at each call rather than stored, because `impIdsRef` can change without a render.
  const getRankFilter = (): RankFilter => ({
    contentsType: "story",
    featureName: "성인 랭킹",
    filterKey: "period",
    currentName,
    optionNames: filters.map(({ name }) => name),
    impId: impIdsRef.current[0],
  });

  // An effect event sees the latest `filters` without being a dependency, so a new array from the
  // caller doesn't restart the tracking.
  const logImpression = useEffectEvent(([impId = ""]: string[]) => logFilterSeen(getRankFilter(), impId));
  useEffect(() => {
    // Without a selected period there is nothing to report, so tracking doesn't start.
    if (!isFocused || !isVisible || !currentName) return;
    startTracking((impIds) => logImpression(impIds));
    // Runs on blur, on hiding and on a change of period, so a newly chosen period is tracked from
    // the start.
    return reset;
  }, [isFocused, isVisible, currentName, startTracking, reset]);

  function selectFilter(filter: HomeSectionQuery, index: number) {
    // `currentName` is still the one from the render that opened the sheet, so the event names the
    // period being left as current and the new one as the option.
    logChosen(getRankFilter(), index);
    onSelect?.(filter);
    setCurrentFilter(filter);
  }

  return {
    currentFilter,
    onPressSelectSort() {
      logOpened(getRankFilter());
      showChoices({ choices: filters, current: currentFilter, onChoose: selectFilter, onHide: logClosed });
    },
  };
}
