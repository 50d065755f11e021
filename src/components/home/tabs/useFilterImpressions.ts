/*
 * Reports a ranking's filters as seen, depending on screen focus and scroll offset. Focus starts
 * the tracking if the filters are in view, scrolling past them stops it, and losing focus resets
 * it. The last offset lives in a ref, so scrolling causes no render.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import type { SelectedFilters } from "./useRankingFilters";

/** Scrolled further than this, the filters are out of sight. */
const FILTERS_HEIGHT = 46;

function logRankingFilterImpression(
  contentsType: "story" | "character",
  selectedFilters: SelectedFilters,
  impIds: string[],
) {
  for (const [index, impId] of impIds.entries()) {
    // Ids and filters are paired by position: the first id goes with the first entry of
    // selectedFilters.
    const [filterKey, option] = Object.entries(selectedFilters)[index] ?? [];
    Analytics.logEvent("imp_rank_filter", {
      contents_type: contentsType,
      current_filter: option?.name,
      feature_name: "랭킹",
      filter_key: filterKey,
      filter_option: null,
      filter_type: "rank",
      filter_ui_type: "dropdown",
      imp_id: impId,
      is_for_funnel: false,
    });
  }
}

/** Counts a ranking's filters as seen after a second in sight. */
export function useFilterImpressions(contentsType: "story" | "character", selectedFilters: SelectedFilters) {
  const isFocused = useIsScreenFocused();
  const offset = useRef(0);
  const { impIdsRef, startTracking, stopTracking, reset } = useViewImpressionTracking({
    numOfReturnedImpressionId: 2,
  });
  // An effect event sees the latest filters without being a dependency, so choosing another option
  // does not rerun the effect below.
  const track = useEffectEvent(() =>
    startTracking((impIds) => logRankingFilterImpression(contentsType, selectedFilters, impIds)),
  );
  useEffect(() => {
    if (!isFocused) return;
    if (offset.current < FILTERS_HEIGHT) track();
    return reset;
  }, [isFocused, reset]);

  return {
    filterImpressionIdsRef: impIdsRef,
    noteScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // Stored before the focus check, so that the effect knows the position when the screen
      // regains focus.
      offset.current = nativeEvent.contentOffset.y;
      if (!isFocused) return;
      // At an offset of 45 tracking starts or goes on; at 46 it stops.
      if (offset.current >= FILTERS_HEIGHT) stopTracking();
      else startTracking((impIds) => logRankingFilterImpression(contentsType, selectedFilters, impIds));
    },
  };
}
