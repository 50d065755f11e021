/*
 * Builds the analytics events of a ranking's filter, from its impression to the choice of an
 * option. Callers pass the same filter description to each step and call `logOpened` before
 * `logChosen`, since opening starts the tracker whose ids the choice reports. `logClosed` resets
 * that tracker when the sheet goes away.
 */
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";

export type RankFilter = {
  contentsType: "story" | "character";
  featureName: string;
  filterKey: string;
  currentName?: string;
  optionNames: string[];
  /** The impression of the filter itself. */
  impId?: string;
};

/** What the opened choices of a ranking's filter report. */
export function useRankFilterEvents() {
  const options = useViewImpressionTracking({ numOfReturnedImpressionId: 50 });

  // Events share this one shape. Those about the filter itself leave `filter_option` null, and an
  // absent id becomes null rather than undefined.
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
      options.startTracking((impIds) => {
        for (const [index, name] of filter.optionNames.entries())
          log("imp_rank_filter_option", filter, impIds[index], name);
      });
    },
    // `index` must be the option's place in `optionNames`, as it picks both the name and the
    // impression id.
    logChosen: (filter: RankFilter, index: number) =>
      log("click_rank_filter_option", filter, options.impIdsRef.current[index], filter.optionNames[index]),
    /** The choices are gone. */
    logClosed: options.reset,
  };
}
