/*
 * Returns a function that logs a press as a page or a modal event, depending on whether its place
 * has a page_type. The series' id and name go along when a series is given.
 */
import type { StorySeries } from "@/features/series/records";
import { Analytics } from "@/services/analytics/Analytics";

type Place = { page_type: string } | { modal_type: string; option?: string };

/** Counts the presses on the pages that make up the series' editor. */
export function useSeriesBuilderLog(series?: StorySeries) {
  // A new function on each render, so as an effect dependency it would rerun the effect.
  return (button: string, place: Place) =>
    Analytics.logEvent(
      "page_type" in place ? "click_series_character_page_btn" : "click_series_character_modal_btn",
      {
        ...place,
        btn_type: button,
        feature_name: "character",
        service_detail: "series_builder",
        ...(series && { series_id: series._id, series_name: series.name }),
      },
    );
}
